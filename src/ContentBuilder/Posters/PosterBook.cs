using ContentBuilder.Art;
using ContentBuilder.Figures.Heroes;
using ContentBuilder.Scenes;

namespace ContentBuilder.Posters;

/// <summary>The pictures that the package shop and the tavern download, under the names that their tables lead to.</summary>
internal static class PosterBook
{
    private const string Nobody = "";

    private static readonly Poster[] Deals =
    [
        new(Palette.Blue, "Gus", ["ticket_hero", "gold_pile", "hero_exp"]),
        new(Palette.Purple, "Luna", ["choice_hero_5", "dia_pile", "potion_purple"]),
        new(Palette.Red, "Pip", ["soul_stone_red", "dia_pile", "skillbook_attacker"]),
        new(Palette.Green, "Rosa", ["choice_hero_4", "ore", "bread"]),
    ];

    public static readonly Picture[] All =
    [
        new Poster(Palette.Blue, "Hazel", ["choice_hero_4", "dia_pile", "gold_pile", "ticket_hero", "ticket_hero"]).Page("starter"),
        new Poster(Palette.Green, "Rosa", ["choice_box", "dia_pile", "gold_pile", "ticket_legend", "ticket_hero"]) { Room = 270 }.Page("custom"),
        new Poster(Palette.Navy, "Gus", ["season_pass", "lamp", "dia_pile"]).Page("season_pass_1"),
        new Poster(Palette.Blue, "Finn", ["season_pass", "boost_feather", "dia_pile"]).Page("season_pass_2"),
        new Poster(Palette.Green, "Barley", ["season_pass", "cake", "dia_pile"]).Page("season_pass_3"),
        new Poster(Palette.Purple, "Luna", ["season_pass", "boost_luck", "dia_pile"]).Page("season_pass_4"),
        new Poster(Palette.Blue, "Toby", ["kite", "boost_feather", "event_coin"]).Page("event_kitepass"),

        Poster.Ground("relay", Palette.Blue), Poster.Ground("deal", Palette.Navy), Poster.Ground("daily", Palette.Navy), Poster.Ground("weekly", Palette.Navy),
        Poster.Ground("growth", Palette.Purple), Poster.Ground("dia", Palette.Navy, 1008), Poster.Ground("gold", Palette.Gold, 1008), Poster.Ground("monthly", Palette.Navy),

        .. Deals.Select(static (deal, page) => deal.Row($"deal_{page}")),
        .. Deals.Select(static (deal, page) => deal.Popup(page == 0 ? "deal" : $"deal_{page}")),
        new Poster(Palette.Blue, "Rosa", ["ticket_hero", "dia_pile", "ticket_legend"]).Popup("relay"),
        new Poster(Palette.Green, "Finn", ["choice_box", "dia_pile", "gold_pile"]).Popup("custom"),
        new Poster(Palette.Yellow, Nobody, ["lucky_bag", "dia", "gold"]).Row("daily_0"),
        new Poster(Palette.Green, Nobody, ["bread", "boost_hammer", "boost_bomb"]).Row("daily_1"),
        new Poster(Palette.Blue, Nobody, ["ticket_hero", "dia", "gold"]).Row("daily_2"),
        new Poster(Palette.Red, Nobody, ["anvil", "ore", "passive_stone"]).Row("weekly_0"),
        new Poster(Palette.Purple, Nobody, ["ticket_hero", "dia_pile", "ticket_helper"]).Row("weekly_1"),
        new Poster(Palette.Green, Nobody, ["auto_reward", "dia", "coupon"]).Row("weekly_2"),
        new Poster(Palette.Blue, Nobody, ["mail", "dia", "dia"]).Row("monthly_0"),
        new Poster(Palette.Purple, Nobody, ["package", "dia_pile", "dia_pile"]).Row("monthly_1"),
        new Poster(Palette.Green, Nobody, ["hero_exp", "dia_pile", "gold_pile"]).Column("growth_0"),
        new Poster(Palette.Blue, Nobody, ["skillbook_puzzler", "dia_pile", "potion_purple"]).Column("growth_1"),
        new Poster(Palette.Red, Nobody, ["ticket_legend", "dia_pile", "legend_piece"]).Column("growth_2"),

        .. Roster.All.Where(static hero => hero.Stars == 5).Select(Poster.PickUp), // the guests of the week
    ];
}

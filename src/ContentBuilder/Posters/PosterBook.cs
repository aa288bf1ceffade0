using ContentBuilder.Art;
using ContentBuilder.Scenes;

namespace ContentBuilder.Posters;

/// <summary>The pictures that the package shop and the tavern download, under the names that their tables lead to.</summary>
internal static class PosterBook
{
    private static readonly int[] GuestsOfTheWeek = [1, 2, 5, 11, 17, 20, 24];

    private static readonly Poster[] Deals =
    [
        new(Palette.Blue, 16, ["ticket_hero", "gold_pile", "hero_exp"]),
        new(Palette.Purple, 11, ["choice_box", "dia_pile", "potion_purple"]),
        new(Palette.Red, 1, ["soul_stone_red", "dia_pile", "skillbook_attacker"]),
        new(Palette.Green, 8, ["choice_box", "ore", "bread"]),
    ];

    public static readonly Picture[] All =
    [
        new Poster(Palette.Blue, 1, ["choice_box", "dia_pile", "gold_pile", "ticket_hero", "ticket_hero"]).Page("starter"),
        new Poster(Palette.Green, 9, ["choice_box", "dia_pile", "gold_pile", "ticket_legend", "ticket_hero"]) { Room = 270 }.Page("custom"),
        new Poster(Palette.Navy, 16, ["season_pass", "lamp", "dia_pile"]).Page("season_pass_1"),
        new Poster(Palette.Blue, 12, ["season_pass", "boost_feather", "dia_pile"]).Page("season_pass_2"),
        new Poster(Palette.Green, 24, ["season_pass", "cake", "dia_pile"]).Page("season_pass_3"),
        new Poster(Palette.Purple, 11, ["season_pass", "boost_luck", "dia_pile"]).Page("season_pass_4"),
        new Poster(Palette.Blue, 8, ["season_pass", "boost_feather", "event_coin"]).Page("event_kitepass"),

        Poster.Ground("relay", Palette.Blue), Poster.Ground("deal", Palette.Navy), Poster.Ground("daily", Palette.Navy), Poster.Ground("weekly", Palette.Navy),
        Poster.Ground("growth", Palette.Purple), Poster.Ground("dia", Palette.Navy, 1008), Poster.Ground("gold", Palette.Gold, 1008), Poster.Ground("monthly", Palette.Navy),

        .. Deals.Select(static (deal, page) => deal.Row($"deal_{page}")),
        .. Deals.Select(static (deal, page) => deal.Popup(page == 0 ? "deal" : $"deal_{page}")),
        new Poster(Palette.Blue, 9, ["ticket_hero", "dia_pile", "ticket_legend"]).Popup("relay"),
        new Poster(Palette.Green, 12, ["choice_box", "dia_pile", "gold_pile"]).Popup("custom"),
        new Poster(Palette.Yellow, 0, ["gift_red", "dia", "gold"]).Row("daily_0"),
        new Poster(Palette.Green, 0, ["bread", "boost_hammer", "boost_bomb"]).Row("daily_1"),
        new Poster(Palette.Blue, 0, ["ticket_hero", "dia", "gold"]).Row("daily_2"),
        new Poster(Palette.Red, 0, ["anvil", "ore", "passive_stone"]).Row("weekly_0"),
        new Poster(Palette.Purple, 0, ["ticket_hero", "dia_pile", "ticket_helper"]).Row("weekly_1"),
        new Poster(Palette.Green, 0, ["auto_reward", "dia", "coupon"]).Row("weekly_2"),
        new Poster(Palette.Blue, 0, ["mail", "dia", "dia"]).Row("monthly_0"),
        new Poster(Palette.Purple, 0, ["package", "dia_pile", "dia_pile"]).Row("monthly_1"),
        new Poster(Palette.Green, 0, ["hero_exp", "dia_pile", "gold_pile"]).Column("growth_0"),
        new Poster(Palette.Blue, 0, ["skillbook_puzzler", "dia_pile", "potion_purple"]).Column("growth_1"),
        new Poster(Palette.Red, 0, ["ticket_legend", "dia_pile", "legend_piece"]).Column("growth_2"),

        .. GuestsOfTheWeek.Select(Poster.PickUp),
    ];
}

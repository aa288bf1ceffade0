using ContentBuilder.Illustrations;
using ContentBuilder.Posters;

namespace ContentBuilder.Atlases;

/// <summary>All atlases. A sprite's name is unique over all of them, because the game asks by the name alone.</summary>
internal static class AtlasBook
{
    private const string Sky = "#6FC3F5", Well = "#5966C0", Sheet = "#FFF0CF", Night = "#3B3470";

    public static readonly Atlas[] All =
    [
        new("ui", Sky, UiSprites.All),
        new("board", Well, BoardSprites.All),
        new("battle", Sky, BattleSprites.All),
        new("icons", Sheet, IconSprites.All),
        new("modes", Sky, ModeSprites.All),
        new("town", Sky, TownSprites.All),
        new("helpers", Sheet, HelperSprites.All) { Code = ["ContentBuilder/Figures"] },
        new("market", Sheet, MarketSprites.All) { Code = ["ContentBuilder/Figures"] },
        new("portraits", Sheet, PortraitSprites.Heroes) { Code = ["ContentBuilder/Figures"] },
        new("foes", Sheet, PortraitSprites.Foes) { Code = ["ContentBuilder/Figures"] },
        new("speakers", Sheet, SpeakerSprites.All) { Code = ["ContentBuilder/Figures"] },
        new("advent", Night, AdventSprites.All) { Code = Cast.Code },
        new("events", Sheet, EventSprites.All) { Code = [.. Cast.Code, .. IllustrationBook.Code] },
        new("raid", Sky, RaidSprites.All) { Code = Cast.Code },
        new("profile", Sheet, ProfileSprites.All),
        new("wilds", Sky, Wilds.WildSprites.All) { Code = Wilds.WildSprites.Code },
        new("effects", Night, EffectSprites.All),
    ];
}

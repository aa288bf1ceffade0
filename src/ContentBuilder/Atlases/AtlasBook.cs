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
        new("helpers", Sheet, HelperSprites.All),
        new("market", Sheet, MarketSprites.All),
        new("portraits", Sheet, PortraitSprites.Heroes),
        new("foes", Sheet, PortraitSprites.Foes),
        new("speakers", Sheet, SpeakerSprites.All),
        new("advent", Night, AdventSprites.All),
        new("events", Sheet, EventSprites.All),
        new("raid", Sky, RaidSprites.All),
        new("profile", Sheet, ProfileSprites.All),
        new("wilds", Sky, Wilds.WildSprites.All),
        new("effects", Night, EffectSprites.All),
    ];
}

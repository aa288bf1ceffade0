namespace QvMetaTable.Repositories.Client;

/// <summary>The kinds of screen that show the figure of a hero or monster.</summary>
public enum UnitSpineViewType
{
    None = 0,

    /// <summary>Leaves place and size as they are, also where another kind of screen has set them.</summary>
    Default = 1,
    League = 2,
    Advent = 3,
    UnitInfo = 4,
    UserInfo = 5,
    Result = 6,
    GuildRaid = 7,
    DeckSetup = 8,
    TopHonorLeague = 9,
}

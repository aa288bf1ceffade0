namespace QvMetaTable.Repositories.Client;

/// <summary>The kinds of screen that show the figure of a helper.</summary>
public enum HelperSpineViewType
{
    None = 0,
    Info = 1,
    Gacha = 2,
    UserInfo = 3,
    DeckSetup = 4,
    TopHonorLeague = 5,
}

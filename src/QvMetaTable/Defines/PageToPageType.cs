namespace QvMetaTable.Defines;

/// <summary>The page changes that have a loading screen.</summary>
public enum PageToPageType
{
    LobbyToExpedition = 0,
}

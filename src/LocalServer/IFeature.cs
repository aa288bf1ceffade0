namespace LocalServer;

/// <summary>A part of the game with endpoints of its own. The server finds every class that is one; it keeps no state in fields.</summary>
internal interface IFeature
{
    void Map(Routes routes);
}

using QvEngine;

namespace Game.Services.Delivery;

/// <summary>The application's configuration from the content host.</summary>
public sealed partial class CDNConfig : Component
{
    /// <summary>The folder of the tables for this version of the game, or null when the host names none.</summary>
    public string? MetaTableUrl => null;

    /// <summary>Developers' servers show what players need not read.</summary>
    public bool IsDevServer => false;

    public void OnInitialize() { }

    /// <summary>The server that was chosen for the player.</summary>
    public ServerInfo GetServerInfo() => throw new InvalidOperationException("The configuration is not loaded yet.");
}

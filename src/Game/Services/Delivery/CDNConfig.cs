using QvEngine;

namespace Game.Services.Delivery;

/// <summary>The application's configuration from the content host.</summary>
public sealed partial class CDNConfig : Component
{
    /// <summary>The folder of the tables for this version of the game, or null when the host names none.</summary>
    public string? MetaTableUrl => null;

    public void OnInitialize() { }
}

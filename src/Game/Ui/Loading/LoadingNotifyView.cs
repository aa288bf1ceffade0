using QvEngine;

namespace Game.Ui.Loading;

/// <summary>The sign that the game waits for the server.</summary>
public sealed partial class LoadingNotifyView : Component
{
}

using QvEngine;

namespace Game.Ui.Idle;

/// <summary>Dims the screen while nobody plays.</summary>
public sealed partial class EchoScreenView : Component
{
}

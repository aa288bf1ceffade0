using QvEngine;

namespace Game.Ui.Toasts;

/// <summary>The layer of the short messages.</summary>
public sealed partial class ToastView : Component
{
}

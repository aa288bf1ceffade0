namespace Game.Ui.Popups;

/// <summary>A message with one or two buttons. It closes before the action of the button runs.</summary>
public sealed class MessagePopup : Popup
{
    /// <param name="onEscape">For the back key; without it the cancel action runs.</param>
    public void Initialize(string title, string message, string confirm, string cancel, Action? onConfirm, Action? onCancel, Action? onEscape = null) { }
}

using Game.Shell;
using Game.Ui.Popups;

namespace Game.Requests;

/// <summary>A call that failed and can be sent once more.</summary>
/// <param name="send">Sends it.</param>
public sealed class Retry(Action send)
{
    /// <summary>Whether the player decides now between another try and the title.</summary>
    public bool IsOffered { get; private set; }

    public void Send() => send();

    public void Offer(string message)
    {
        PopupManager.Instance.OpenRetryPopup(message, send, GameService.Instance.Restart);

        // Under the game's message above everything nothing else opens.
        IsOffered = !GamePopupManager.Instance.IsOpenPopup(PopupId.CommonMessageSystemOnTop);
    }
}

using Game.Ui.Popups;
using QvEngine.Layouts;

namespace Game.Features.FindWay;

/// <summary>Everybody stands still. Whatever closes this, but giving up, goes on with the game.</summary>
public sealed class PopupFindWayPause : Popup<FindWayContent>
{
    public override void Close()
    {
        base.Close();
        if (_content != null) _content.Resume();
    }

    [Bind] private void OnClick_Continue() => Close();

    [Bind]
    private void OnClick_Retire()
    {
        base.Close();
        if (_content != null) _content.ReturnToEvent();
    }
}

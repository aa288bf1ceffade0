using Game.Ui.Popups;
using QvEngine.Layouts;

namespace Game.Features.Players;

/// <summary>Another player's profile.</summary>
public sealed class CommonUserInfoPopup : InfoPopup, IPopupFor<ProfileToShow>
{
    [Bind] private UserInfo _userInfo;

    private ProfileToShow? _shown;

    public Task ShowAsync(ProfileToShow what)
    {
        _shown = what;
        SetDoneClose(what.DoneClose);
        _userInfo.SetProfile(what.Profile);
        _userInfo.UpdateView();
        return Task.CompletedTask;
    }

    [Bind]
    private void OnClick_BlackList()
    {
        if (_shown != null && Manager != null) Manager.OpenBlackListPopup(_shown.Profile);
    }
}

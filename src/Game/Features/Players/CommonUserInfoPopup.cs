using Game.Ui.Popups;
using QvEngine.Layouts;

namespace Game.Features.Players;

/// <summary>Another player's profile.</summary>
public sealed class CommonUserInfoPopup : InfoPopup, IPopupFor<ProfileToShow>
{
    [Bind] private UserInfo _userInfo;

    public Task ShowAsync(ProfileToShow what)
    {
        SetDoneClose(what.DoneClose);
        _userInfo.SetProfile(what.Profile);
        _userInfo.UpdateView();
        return Task.CompletedTask;
    }
}

using Game.Ui;
using Game.Ui.Popups;

namespace Game.Features.Guilds;

/// <summary>Writes what hangs in the hall for everybody.</summary>
public sealed class GuildNoticeContent : ContentBase
{
    private GuildNoticePopup? _view;

    public string Notice => DataManager.Guild.Guild?.Notice ?? "";

    public override void OnStartContent() => PopupManager.OpenPopup(PopupId.GuildNotice, popup =>
    {
        _view = (GuildNoticePopup)popup;
        _view.OnInitialize(this);
    });

    /// <summary>An empty notice takes the old one down; the same one is not sent.</summary>
    public void OnReqModify(string notice)
    {
        if (!GuildCreateContent.IsCheckIntro(ref notice) || notice == Notice) return;
        NetworkHandler.Guild.ModifyGuildAsync(notice, guild =>
        {
            OfScene<GuildLobbyInfoContent>().UpdateInfoData(guild);
            ToastManager.ShowSystemMsgStringId("Guild_Notice_Completion_Toast");
            if (_view != null) _view.Close();
        });
    }
}

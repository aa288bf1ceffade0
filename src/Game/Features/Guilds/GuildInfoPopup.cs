using System.Numerics;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Popups;
using QvApiModels.Guild.Enums;
using QvEngine;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Guilds;

/// <summary>A guild, looked at from outside.</summary>
public sealed class GuildInfoPopup : Popup<GuildInfoContent>
{
    /// <summary>The list leaves room for the keys of those who may want to join.</summary>
    private const float ShortList = 474, LongList = 558, LineAboveKeys = 98, LineBelowList = 14;

    [Bind] private GuildInfo _info;
    [Bind] private Transform _rtDeco;
    [Bind] private GameObject _goBtns;
    [Bind] private GuildAvailableJoinCheck _btnJoin;
    [Bind] private Button _btnCancel;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        bool canJoin = _content.PopupType == GuildInfoContentBase.PopupOpenType.Create;
        _goBtns.SetActive(canJoin);
        _info.List.Height = canJoin ? ShortList : LongList;
        _rtDeco.AnchoredPosition = new Vector2(_rtDeco.AnchoredPosition.X, canJoin ? LineAboveKeys : LineBelowList);
        _btnJoin.Text = LocalText.GetString(_content.Data!.GuildData.JoinType == GuildJoinType.AUTO ? "Guild_Join_Joining" : "Guild_Information_Application");
        if (canJoin) _btnJoin.UpdateView();
        _info.Show();
    }

    protected override void OnStarted()
    {
        _btnCancel.Clicked += Close;
        _btnJoin.ClickEvent = OnClick_Join;
    }

    private void OnClick_Join(bool mayJoin)
    {
        if (mayJoin) _content.OnReqJoin();
        else ToastManager.ShowSystemMsgStringId("Guild_No_Join_24hours");
    }
}

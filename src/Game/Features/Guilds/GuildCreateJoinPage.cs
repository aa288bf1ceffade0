using Game.Ui.Pages;
using QvEngine.Layouts;

namespace Game.Features.Guilds;

/// <summary>Where a player without a guild finds one, or founds it.</summary>
public sealed class GuildCreateJoinPage : GuildFinderPage
{
    [Bind] private GuildAvailableJoinCheck _btnCreate;

    public override PageId GetId() => PageId.GuildCreateJoin;

    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        _btnCreate.UpdateView();
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        _btnCreate.ClickEvent = OnClick_Create;
    }

    private void OnClick_Create(bool mayFound)
    {
        if (mayFound) GuildCreateJoinContent.OnCreatePopup();
        else ToastManager.ShowSystemMsgStringId("Guild_No_Creat_24hours");
    }
}

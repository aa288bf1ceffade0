using Game.Services.Texts;
using Game.Ui.Popups;
using QvApiModels.Guild;
using QvApiModels.Guild.Ranking;

namespace Game.Features.Guilds;

/// <summary>Shows any guild, and asks to be let in.</summary>
public sealed class GuildInfoContent : GuildInfoContentBase
{
    private GuildInfoPopup? _view;

    public void SetData(GetGuildResponse res, PopupOpenType type) => (PopupType, Data) = (type, new InfoData(res.Guild!, res.Users?.Members));

    public void SetData(RankGuildResponse res) => (PopupType, Data) = (PopupOpenType.Rank, new InfoData(res.Guild!, res.Members)
    {
        Power = res.GuildBattlePowerPoint,
        WarPoint = res.GuildWarPoint,
        RaidPoint = res.GuildRaidPoint,
    });

    public override void OnStartContent() => PopupManager.OpenPopup(PopupId.GuildInfo, popup =>
    {
        _view = (GuildInfoPopup)popup;
        _view.OnInitialize(this);
    });

    public void OnReqJoin() => NetworkHandler.Guild.SendJoinGuildAsync(Data!.GuildData.GuildId, OnResJoin);

    private void OnResJoin(SendJoinGuildResponse res)
    {
        if (_view != null) _view.Close();
        var guild = Data!.GuildData;
        if (res.Result == SendJoinGuildResponse.WAIT)
        {
            PopupManager.OpenGuildMessagePopup(guild.MarkId, LocalText.GetStringFormat("Guild_Join_DoneApply", guild.Name));
            return;
        }

        DataManager.Guild.SetGuildAndUser(res.GuildAndUser);
        GuildCreateJoinContent.Welcome();
    }
}

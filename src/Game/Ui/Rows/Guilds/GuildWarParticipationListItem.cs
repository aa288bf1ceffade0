using Game.Services.Texts;
using QvApiModels.Guild.War;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Ui.Rows.Guilds;

/// <summary>An attack, told in one sentence: ours stand left, theirs right.</summary>
public sealed class GuildWarParticipationListItem : ListItem<GuildWarParticipationListItem.ItemData>
{
    [Bind] private GameObject _goPlayer;
    [Bind] private Text _txtPlayer;
    [Bind] private GameObject _goOpponent;
    [Bind] private Text _txtOpponent;

    protected override void Show(ItemData data)
    {
        _goPlayer.SetActive(data.IsPlayerGuild);
        _goOpponent.SetActive(!data.IsPlayerGuild);
        (data.IsPlayerGuild ? _txtPlayer : _txtOpponent).Value = LocalText.GetStringFormat(
            data.IsPlayerGuild ? "Guild_War_Participation_Record" : "Guild_War_Participation_Record_Opponent", data.PlayerTeamNickname, data.OpponentTeamNickname, data.Score);
    }

    public sealed class ItemData : ListItemData
    {
        public ItemData(WarParticipationRecord record, int index)
        {
            (Index, IsPlayerGuild, Score) = (index, record.IsPlayerGuild, record.Point);
            (PlayerTeamNickname, OpponentTeamNickname) = (record.PlayerGuildMemberNickname ?? "", record.OpponentGuildMemberNickname ?? "");
        }

        public bool IsPlayerGuild { get; }

        public string PlayerTeamNickname { get; }

        public string OpponentTeamNickname { get; }

        public long Score { get; }
    }
}

using QvApiModels.Guild.War;
using QvEngine;
using QvEngine.Layouts;

namespace Game.Ui.Rows.Guilds;

/// <summary>A war of former days.</summary>
public sealed class GuildWarRecordListItem : ListItem<GuildWarRecordListItem.ItemData>
{
    [Bind] private GameObject[] _goWins = [];
    [Bind] private GameObject[] _goLoses = [];
    [Bind] private GuildWarRecordInfo _player;
    [Bind] private GuildWarRecordInfo _opponent;

    protected override void Show(ItemData data)
    {
        foreach (var part in _goWins) part.SetActive(data.IsPlayerGuildVictory);
        foreach (var part in _goLoses) part.SetActive(!data.IsPlayerGuildVictory);
        _player.Show(data.PGName, data.PGMarkId, data.PGVictoryPoints, data.IsPlayerGuildVictory);
        _opponent.Show(data.OGName, data.OGMarkId, data.OGVictoryPoints, !data.IsPlayerGuildVictory);
    }

    public sealed class ItemData : ListItemData
    {
        public ItemData(WarRecordList record, int index)
        {
            (Index, IsPlayerGuildVictory) = (index, record.Victory);
            var (player, opponent) = (record.PlayerWarGuildInfo, record.OpponentWarGuildInfo);
            (PGName, PGMarkId, PGVictoryPoints) = (player?.GuildName ?? "", player?.MarkMetaId ?? 0, player?.VictoryPoints ?? 0);
            (OGName, OGMarkId, OGVictoryPoints) = (opponent?.GuildName ?? "", opponent?.MarkMetaId ?? 0, opponent?.VictoryPoints ?? 0);
        }

        public bool IsPlayerGuildVictory { get; }

        public string PGName { get; }

        public int PGMarkId { get; }

        public long PGVictoryPoints { get; }

        public string OGName { get; }

        public int OGMarkId { get; }

        public long OGVictoryPoints { get; }
    }
}

using Game.Ui.Popups;
using Game.Ui.Rows.Guilds;
using QvApiModels.Guild;
using QvApiModels.Guild.War;
using QvEngine;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.GuildWars;

/// <summary>How the war ended, and who has won how much of it. The player's own row stays in sight below the list.</summary>
public sealed class GuildWarResultPopup : Popup
{
    [Bind] private GameObject _goVictory;
    [Bind] private GameObject _goDefeat;
    [Bind] private GuildWarRecordInfo _player;
    [Bind] private GuildWarRecordInfo _opponent;
    [Bind] private ListView _ranks;
    [Bind] private GuildWarResultListItem _mine;

    public void UpdateView(WarResultResponse result)
    {
        _goVictory.SetActive(result.Victory);
        _goDefeat.SetActive(!result.Victory);
        Show(_player, result.PlayerWarGuildInfo, result.Victory);
        Show(_opponent, result.OpponentWarGuildInfo, !result.Victory);

        // While nobody has won a point, all bars are empty.
        var ranks = result.VictoryPointRanks ?? [];
        float best = Math.Max(1, ranks.Count > 0 ? ranks[0].Score : 0);
        _ranks.Init<GuildWarResultListItem>(ranks.Count, (row, i) => row.UpdateView(DataOf(ranks[i], false, i)));
        _ranks.Refill();
        _mine.GameObject.SetActive(result.MyRank != null);
        if (result.MyRank != null) _mine.UpdateView(DataOf(result.MyRank, true, 0));

        GuildWarResultListItem.ItemData DataOf(Rank rank, bool isMine, int index) => new(isMine, rank, Math.Clamp(rank.Score / best, 0, 1), index);
    }

    private static void Show(GuildWarRecordInfo guild, WarGuildInfo? info, bool isWinner) =>
        guild.Show(info?.GuildName ?? "", info?.MarkMetaId ?? 0, info?.VictoryPoints ?? 0, isWinner);
}

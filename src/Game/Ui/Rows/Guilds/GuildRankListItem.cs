using System.Globalization;
using Game.Services.Texts;
using Game.Ui.Rows.Rankings;
using Game.Ui.Widgets;
using QvApiModels.Guild.Ranking;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;

namespace Game.Ui.Rows.Guilds;

/// <summary>A guild's place among all.</summary>
public sealed class GuildRankListItem : RankingListItemBase
{
    [Bind] private UIGuildMark _guildMark;
    [Bind] private Text _txtGuildName;
    [Bind] private Text _txtRankPoint;

    public override void UpdateView(ListItemData listItemData)
    {
        base.UpdateView(listItemData);
        if (listItemData is not ItemData data) return;
        if (!ShowRank(data)) ShowRankText(data.StrRank);
        _guildMark.Show(data.GuildMarkName);
        _txtGuildName.Value = data.GuildName;
        _txtRankPoint.Value = data.RankPoint.ToString("n0", CultureInfo.InvariantCulture);
    }

    public sealed class ItemData : RankingListItemDataBase
    {
        public ItemData(GuildRank rank, bool isMine, int index)
        {
            (Index, IsMine, Rank, GuildId, GuildName, RankPoint) = (index, isMine, rank.Order, rank.GuildId, rank.GuildName ?? "", rank.GuildPoint);
            GuildMarkName = MetaTableManager.GuildMarkRepository.Get(rank.GuildMarkId)?.GuildMarkResource;
            var row = MetaTableManager.GuildRankRewardRepository.Get(rank.RewardDataId);
            Type = row?.Type ?? ValueConfigType.None;
            StrRank = Rank < 1 ? "-" : LocalText.GetString(row?.StringIdEnter);
        }

        public long GuildId { get; }

        /// <summary>What the place is called.</summary>
        public string StrRank { get; }

        public string GuildName { get; }

        public string? GuildMarkName { get; }

        public long RankPoint { get; }
    }
}

using Game.Services.Texts;
using Game.Ui.Rows.Rankings;
using Game.Ui.Rows.Rewards;
using Game.Ui.Widgets;
using QvApiModels.Guild.Ranking;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Ui.Rows.Guilds;

/// <summary>What some places of the guilds' ranking bring. The one of the own guild bears its mark.</summary>
public sealed class GuildRankRewardListItem : RankingListItemBase
{
    [Bind] private GameObject _goMyReward;
    [Bind] private UIGuildMark _guildMark;
    [Bind] private Text _txtGuildName;
    [Bind] private RewardListItem _reward;

    public override void UpdateView(ListItemData listItemData)
    {
        base.UpdateView(listItemData);
        if (listItemData is not ItemData data) return;
        if (!ShowRank(data)) ShowRankText(data.StrRank);
        _goMyReward.SetActive(data.IsMine);
        _guildMark.Show(data.GuildMarkName);
        _txtGuildName.Value = data.GuildName;
        RewardCells.Show(_reward, data.RewardData);
    }

    public sealed class ItemData : RankingListItemDataBase
    {
        /// <param name="row">The places. None for a guild that has not won any.</param>
        /// <param name="own">The own guild's entry, when these are its places.</param>
        /// <param name="index">Its place in the list.</param>
        public ItemData(GuildRankRewardData? row, GuildRank? own, int index)
        {
            (Index, IsMine, Type) = (index, own != null, row?.Type ?? ValueConfigType.None);
            Rank = own?.Order ?? row?.MaxRankValue ?? 0;
            RewardData = UIUtils.GetMainRewardItemData(row?.RewardId ?? 0, 0);
            StrRank = Rank < 1 ? "-" : LocalText.GetString(row?.StringIdEnter);
            GuildName = own?.GuildName ?? "";
            GuildMarkName = MetaTableManager.GuildMarkRepository.Get(own?.GuildMarkId ?? 0)?.GuildMarkResource;
        }

        public RewardListItem.RewardListItemData? RewardData { get; }

        /// <summary>What the places are called.</summary>
        public string StrRank { get; }

        public string GuildName { get; }

        public string? GuildMarkName { get; }
    }
}

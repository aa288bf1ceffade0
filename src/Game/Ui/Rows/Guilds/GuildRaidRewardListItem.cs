using Game.Services.Assets;
using Game.Services.Texts;
using Game.Ui.Rows.Rewards;
using QvEngine;
using QvEngine.Animation.Skeletons;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Tables;

namespace Game.Ui.Rows.Guilds;

/// <summary>A level of the raid: beaten, still ahead, or the one that is fought now, with the boss and what is left of it.</summary>
public sealed class GuildRaidRewardListItem : ListItem
{
    [Bind] private GameObject _goDisable;
    [Bind] private GameObject _goNotMine;
    [Bind] private GameObject _goMine;
    [Bind] private GameObject _goClear;
    [Bind] private CanvasGroup _canvasGroup;
    [Bind] private Text _txtLevel;
    [Bind] private ProgressBar _gauge;
    [Bind] private SkeletonGraphic _boss;
    [Bind] private RewardCells _rewards;

    public override void UpdateView(ListItemData listItemData)
    {
        base.UpdateView(listItemData);
        GameObject.SetActive(listItemData is RewardListItemData);
        if (listItemData is not RewardListItemData data) return;
        bool isAhead = !data.IsMine && !data.IsClear;
        _goDisable.SetActive(isAhead);
        _goNotMine.SetActive(data.IsClear && !data.IsMine);
        _goMine.SetActive(data.IsMine);
        _goClear.SetActive(data.IsClear);
        _canvasGroup.Alpha = isAhead ? 0.5f : 1;
        _txtLevel.Value = LocalText.GetStringFormat("Guild_Raid_Level", data.Level);
        _rewards.Show(data.Rewards);
        _gauge.GameObject.SetActive(data.IsGauge);
        _boss.GameObject.SetActive(false);
        if (data.IsGauge) ShowBoss(data.MonsterData);
    }

    private void ShowBoss(MonsterData? monster)
    {
        if (monster != null && GameUtils.SetMonsterSpine(_boss, monster.Id) != null) _boss.GameObject.SetActive(true);
        var raid = DataManager.Guild.RaidResponse?.Raid;
        float left = raid is { MaxHp: > 0 } ? (float)raid.CurrentHp / raid.MaxHp : 0;
        _gauge.Jump(left);
        _gauge.Text = $"{MathF.Round(left * 100)}%";
    }

    public sealed class RewardListItemData : ListItemData
    {
        public RewardListItemData(GuildRaidRewardGroupData row, bool isMine, int index, int levelsBeaten, int bossMonsterId)
        {
            (Index, Level, IsMine) = (index, row.Level, isMine);
            (IsClear, IsGauge) = (row.Level <= levelsBeaten, row.Level == levelsBeaten + 1);
            Rewards = UIUtils.GetRewardItemDatas(row.RewardId);
            if (IsGauge) MonsterData = MetaTableManager.MonsterRepository.Get(bossMonsterId);
        }

        /// <summary>The boss, on the level that is fought now.</summary>
        public MonsterData? MonsterData { get; }

        public int Level { get; }

        public bool IsMine { get; }

        public bool IsClear { get; }

        public bool IsGauge { get; }

        public IReadOnlyList<RewardListItem.RewardListItemData> Rewards { get; }
    }
}

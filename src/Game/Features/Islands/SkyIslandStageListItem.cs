using System.Globalization;
using Game.Ui.Rows;
using Game.Ui.Rows.Rewards;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;

namespace Game.Features.Islands;

/// <summary>A stage on the way over an island: what it asks for, and what waits there.</summary>
public sealed class SkyIslandStageListItem : ListItem<SkyIslandStageListItem.SkyIslandStageListItemData>
{
    [Bind] private GameObject[] _difficulties;
    [Bind] private Text _txtNumber;
    [Bind] private Image _imgAp;
    [Bind] private Text _txtNeedCount;
    [Bind] private Text _txtPower;
    [Bind] private RewardCells _rewards;
    [Bind] private GameObject[] _cleared;
    [Bind] private GameObject[] _playable;
    [Bind] private GameObject[] _notPlayable;

    protected override void Show(SkyIslandStageListItemData data)
    {
        for (int i = 0; i < _difficulties.Length; i++) _difficulties[i].SetActive(i == (int)data.IslandDifficulty);
        _txtNumber.Value = data.Number.ToString(CultureInfo.InvariantCulture);
        _imgAp.Sprite = AtlasService.GetCurrencySmallIcon(data.NeedApId);
        _txtNeedCount.Value = data.NeedCount.ToString(CultureInfo.InvariantCulture);
        _txtPower.Value = data.RecommendPower.ToString("N0", CultureInfo.InvariantCulture);
        _rewards.Show(data.RewardList);
        foreach (var mark in _cleared) mark.SetActive(data.IsCleared);
        foreach (var part in _playable) part.SetActive(data.CanPlay);
        foreach (var part in _notPlayable) part.SetActive(!data.CanPlay);
        SetUIEffectModeInGroup(data.CanPlay ? UIEffectMode.None : UIEffectMode.GrayScale);
    }

    public sealed class SkyIslandStageListItemData : ListItemData
    {
        public int Id { get; init; }

        public IslandDifficulty IslandDifficulty { get; init; }

        public int NeedApId { get; init; }

        public int NeedCount { get; init; }

        public int RecommendPower { get; init; }

        public List<RewardListItem.RewardListItemData> RewardList { get; init; } = [];

        public bool IsCleared { get; init; }

        /// <summary>All stages before it are won.</summary>
        public bool CanPlay { get; init; }

        /// <summary>Its place on the island, from 1.</summary>
        public int Number { get; init; }
    }
}

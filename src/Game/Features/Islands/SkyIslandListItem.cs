using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Rows;
using Game.Ui.Widgets;
using QvApiModels.SkyIsland;
using QvEngine;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Features.Islands;

/// <summary>An island on the map, with what it is known for and the time until it drifts on.</summary>
public sealed class SkyIslandListItem : ListItem<SkyIslandListItem.SkyIslandListItemData>
{
    private const float MaxDelay = 0.2f;
    private const float MinFloating = 2;
    private const float MaxFloating = 3;

    [Bind] private GameObject _goIsland;
    [Bind] private Countdown _restTime;
    [Bind] private Image _imgReward;
    [Bind] private Text _txtName;
    [Bind] private GameObject _goNew;
    [Bind] private GameObject[] _difficulties;
    [Bind] private TweenPosition _floating;

    private GameObject? _model;
    private int _modelId;

    /// <summary>The island has left.</summary>
    [NotInLayout]
    public Action? EndEvent { get; set; }

    protected override void Show(SkyIslandListItemData data)
    {
        if (MetaTableManager.SkyIslandRepository.Get(data.Id) is not { } row) return;
        _imgReward.Sprite = AtlasService.GetItemMediumIcon(data.MainResultIcon);
        _txtName.Value = LocalText.GetString(row.StrName);
        for (int i = 0; i < _difficulties.Length; i++) _difficulties[i].SetActive(i == (int)row.Difficulty);
        _goNew.SetActive(SkyIslandContent.IsNewIsland(data.Id));
        ShowModel(data.Id);

        // In the next frame, when the page is surely open.
        _restTime.Begin(Countdown.Soon(data.EndTime), () => CallLater(0, () => EndEvent?.Invoke()), _ => UIUtils.GetRestTimeAtStringCommonFormat(data.EndTime));
    }

    /// <summary>Islands do not move in step.</summary>
    protected override void OnCreated()
    {
        _floating.Delay = Chance.Range(0, MaxDelay);
        _floating.Duration = Chance.Range(MinFloating, MaxFloating);
    }

    private void ShowModel(int islandId)
    {
        if (_modelId == islandId && _model != null) return;
        if (_model != null) _model.Destroy();
        (_model, _modelId) = (SkyIslandContent.LoadIsland(islandId, _goIsland), islandId);
    }

    public sealed class SkyIslandListItemData : ListItemData
    {
        public SkyIslandListItemData(SkyIslandOpen opening, int index)
        {
            (Index, Id, EndTime) = (index, opening.Id, opening.EndAt);
            MainResultIcon = MetaTableManager.SkyIslandRepository.Get(opening.Id)?.MainRewardIcon;
        }

        public int Id { get; }

        public string? MainResultIcon { get; }

        /// <summary>In Unix milliseconds.</summary>
        public long EndTime { get; }
    }
}

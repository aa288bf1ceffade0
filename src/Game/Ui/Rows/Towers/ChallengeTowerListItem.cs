using System.Globalization;
using Game.Services.Texts;
using Game.Ui.Rows.Rewards;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Ui.Rows.Towers;

/// <summary>
/// A storey of the tower, or some of the sky above and the ground below it. What decorates the tower moves from row to row: the page puts
/// it here and remembers here what it has put.
/// </summary>
public sealed partial class ChallengeTowerListItem : ListItem<ChallengeTowerListItem.ChallengeTowerListItemData>
{
    private const int HolloweenEventId = 13;

    /// <summary>Of the stars that nobody can win yet.</summary>
    private const float ClosedAlpha = 0.35f;

    [Bind] private GameObject[] _goTowers = [];
    [Bind] private GameObject _goTop;
    [Bind] private GameObject _goOn;
    [Bind] private GameObject _goOff;
    [Bind] private GameObject _goCurrent;
    [Bind] private RewardListItem _reward;
    [Bind] private GameObject _goFloor;
    [Bind] private Text _txtFloor;
    [Bind] private GameObject _goStars;
    [Bind] private GameObject[] _goStarOns = [];
    [Bind] private CanvasGroup _starPlaces;
    [Bind] private Text _txtScore;
    [Bind] private Image[] _imgDefaults = [];
    [Bind] private Image[] _imgHolloweens = [];
    [Bind] private GameObject _decoPivotBack;
    [Bind] private GameObject _decoPivotFront;
    [Bind] private GameObject _fxPivot;

    public GameObject DecoPivotBack => _decoPivotBack;

    public GameObject DecoPivotFront => _decoPivotFront;

    public GameObject FxPivot => _fxPivot;

    /// <summary>What the page has put into this row.</summary>
    public List<GameObject> Decos { get; } = [];

    protected override void Show(ChallengeTowerListItemData data)
    {
        bool isFloor = data is { IsTopDummy: false, IsBottomDummy: false };
        foreach (var part in _goTowers) part.SetActive(isFloor);
        _goTop.SetActive(data is { IsTopDummy: true, IsFirstTopDummy: true });
        _goOn.SetActive(isFloor && data.IsOn);
        _goOff.SetActive(isFloor && !data.IsOn);
        _goCurrent.SetActive(isFloor && data is { IsOn: true, IsCleared: false });
        RewardCells.Show(_reward, isFloor ? data.RewardListItemData : null);
        _goFloor.SetActive(isFloor);
        _txtFloor.Value = LocalText.GetStringFormat("Tower_Stage_Info_Floor", data.Stage);
        _goStars.SetActive(isFloor);
        _starPlaces.Alpha = data.IsOn ? 1 : ClosedAlpha;
        ReadOnlySpan<bool> stars = [data.Star1On, data.Star2On, data.Star3On];
        for (int i = 0; i < _goStarOns.Length; i++) _goStarOns[i].SetActive(stars[i]);
        _txtScore.Value = data.IsCleared ? data.MaxScore.ToString("N0", CultureInfo.InvariantCulture) : "";
        ShowSeason();
    }

    private void ShowSeason()
    {
        bool isUsual = DataManager.Event.IsEndEvent(HolloweenEventId, 0);
        foreach (var image in _imgDefaults) image.Enabled = isUsual;
        foreach (var image in _imgHolloweens) image.Enabled = !isUsual;
    }
}

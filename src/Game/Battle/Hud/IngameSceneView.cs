/*
 * Holds the widgets of the battle's screen and sets them up for the current mode. OnInitialize has
 * to run before the views it finds are used: it keeps the scene, looks those views up in the
 * layout and ends with SetActiveHUD, which turns keys and counters on or off. From then on the
 * widgets are reached through the properties, and the bound button methods pass taps on to the
 * scene, a tooltip or a guide. SetImageGuide leaves its key in _imageGuide, where
 * OnClick_ImageGuide reads it.
 */
using Game.Battle.Flow;
using Game.Board.Views;
using Game.Shell;
using Game.Ui.Popups;
using Game.Ui.Tooltips;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;

namespace Game.Battle.Hud;

/// <summary>Everything that is seen of a battle.</summary>
public sealed partial class IngameSceneView : SceneViewBase
{
    [Bind] private UICanvas _canvas;
    [Bind] private GameObject _topUIs;
    [Bind] private AutoPlayToggle _autoPlayToggle;
    [Bind] private SpeedToggle _speedToggle;
    [Bind] private UITotalDamage _totalDamage;
    [Bind] private UIAchieveStar _achieveStar;
    [Bind] private Image _imgGameModeIcon;
    [Bind] private GameObject _btnImageGuide;
    [Bind] private Transform _btnColorTooltip;
    [Bind] private Image _imgStrongColorGuide1;
    [Bind] private Image _imgStrongColorGuide2;

    private IngameScene? _scene;
    /// <summary>
    /// Empty means that the stage has no guide of its own.
    /// </summary>
    private string _imageGuide = "";

    public UICanvas Canvas => _canvas;

    public AutoPlayToggle AutoPlayToggle => _autoPlayToggle;

    public SpeedToggle SpeedToggle => _speedToggle;

    /// <summary>Seen in guild raids.</summary>
    public UITotalDamage TotalDamage => _totalDamage;

    /// <summary>Seen in the tower.</summary>
    public UIAchieveStar AchieveStar => _achieveStar;

    /// <summary>
    /// Found by type in OnInitialize instead of being bound. Until then it is null, although its
    /// type does not say so, and the same goes for the four properties below.
    /// </summary>
    [NotInLayout]
    public FieldEnvironment FieldEnvironment { get; private set; } = null!;

    [NotInLayout]
    public BoardGuideLine BoardGuideLine { get; private set; } = null!;

    [NotInLayout]
    public IngameCardView IngameCardView { get; private set; } = null!;

    [NotInLayout]
    public UIShowBossSpotLight BossSpotLight { get; private set; } = null!;

    /// <summary>The place of the board. Its canvas takes the touches.</summary>
    [NotInLayout]
    public QvPuzzleUIRoot PuzzleUIRoot { get; private set; } = null!;

    public override void OnInitialize(IScene scene)
    {
        _scene = (IngameScene)scene;
        FieldEnvironment = Find<FieldEnvironment>();
        BoardGuideLine = Find<BoardGuideLine>();
        IngameCardView = Find<IngameCardView>();
        BossSpotLight = Find<UIShowBossSpotLight>();
        PuzzleUIRoot = Find<QvPuzzleUIRoot>();
        PuzzleUIRoot.Depth.SetStandardDepth((int)CanvasLayer.Puzzle);
        SetActiveHUD();
    }

    /// <summary>What the key with the question mark opens: the stage's guide with pictures or, where it has none, that of all battles.</summary>
    public void SetImageGuide(string? key)
    {
        // Null and empty count as the same. The prologue hides the key whatever guide is set.
        _imageGuide = key ?? "";
        _btnImageGuide.SetActive(GameMode != GameMode.Prologue);
    }

    /// <summary>How every battle goes.</summary>
    public void TurnPanelGuide(bool onOff)
    {
        // False does nothing here, it does not close a guide that is open. If no guide is found
        // under this name, no popup opens.
        if (onOff && CommonImageGuidePopup.Find("ImageGuideData_Battle") is { } guide)
            GameService.Instance.PopupManager.OpenPopup(PopupId.IngameGuide, popup => ((CommonImageGuidePopup)popup).ShowImageGuide(guide));
    }

    private static GameMode GameMode => DataManager.GameMode.GameMode;

    /// <summary>Each mode has its own keys and counters. The first story has none: its lessons say what to do.</summary>
    private void SetActiveHUD()
    {
        var mode = DataManager.GameMode.GameModeData;
        // The pattern is also false for null, so a mode without data gets neither of the two
        // toggles.
        _autoPlayToggle.GameObject.SetActive(mode is { CanAutoPlay: true });
        _speedToggle.GameObject.SetActive(mode is { CanToggleSpeed: true });
        _totalDamage.GameObject.SetActive(GameMode == GameMode.GuildRaid);
        _achieveStar.GameObject.SetActive(GameMode == GameMode.Challenge_Tower);
        _topUIs.SetActive(GameMode != GameMode.Prologue);
        _limitView.MoveTo(GameMode);
        _limitCounter.MoveTo(GameMode);
        // Clears the stage's guide and sets whether its key is seen. A guide set before this call
        // is lost, so the stage has to name its own afterwards.
        SetImageGuide("");
        _imgGameModeIcon.Sprite = GameService.Instance.AtlasService.GetCommon(DataManager.GameMode.GetModeIconName());
        // The pictures are used in pairs of neighbouring numbers: 3 and 4 if the player has
        // symbols on the blocks, otherwise 1 and 2.
        int first = DataManager.SettingBlockDataManager.SettingBlockData.UseSymbol ? 3 : 1;
        _imgStrongColorGuide1.Sprite = GameService.Instance.AtlasService.GetCommon($"common_btn_block_color_type{first}");
        _imgStrongColorGuide2.Sprite = GameService.Instance.AtlasService.GetCommon($"common_btn_block_color_type{first + 1}");
    }

    private T Find<T>() where T : QvEngine.Component
    {
        // A view missing from the layout stops the initialization with its name in the message,
        // instead of turning up as a null in the middle of the battle.
        var found = GameObject.GetInChildren<T>();
        return found != null ? found : throw new InvalidOperationException($"The layout of the battle has no {typeof(T).Name}.");
    }

    [Bind]
    private void OnButton_Lobby()
    {
        // A tap that comes before OnInitialize has kept the scene is ignored.
        if (_scene != null) _scene.OnButton_Lobby();
    }

    [Bind]
    private void OnClick_Colors()
    {
        GameService.Instance.TooltipManager.ShowBlockColor(TooltipPivotType.Up);
        GameService.Instance.TooltipManager.SetPosition(_btnColorTooltip.Position);
    }

    [Bind]
    private void OnClick_ImageGuide()
    {
        if (_imageGuide.Length > 0) ImageGuideOpenButton.OpenImageGuidePopup(_imageGuide);
        else TurnPanelGuide(true);
    }
}

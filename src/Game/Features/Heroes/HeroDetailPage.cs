using Game.Data;
using Game.Services.Sounds;
using Game.Shell;
using Game.Stories;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using ContentsType = QvApiModels.ContentsUnlock.ContentsType;

namespace Game.Features.Heroes;

/// <summary>The page of one hero. The hero stands still; the tabs change the sheet below.</summary>
public sealed partial class HeroDetailPage : Page<HeroDetailContent>
{
    /// <summary>Keeps the player's taps while numbers run: one on it hurries them to their end.</summary>
    [Bind] private GameObject _goLockPlane;
    [Bind] private Button _btnLockPlane;
    [Bind] private Image _imgBg;
    [Bind] private Image _imgRibbon;
    [Bind] private Text _txtName;
    [Bind] private Button _btnBack;
    [Bind] private Button _btnIllust;
    [Bind] private Button _btnClass;
    [Bind] private Image _imgClass;
    [Bind] private Image _imgClassBg;
    [Bind] private Image _imgColorSymbol;
    [Bind] private UIStarGrade _uiStarGrade;
    [Bind] private Button _btnLeftMove;
    [Bind] private Button _btnRightMove;
    [Bind] private HeroDetailFigureInfo _figureInfo;
    [Bind] private ToggleGroup _tgBottomTab;
    [Bind] private Toggle _btnReinforceSkillTab;
    [Bind] private UIHeroBadge[] _uiHeroBadges = [];
    [Bind] private HeroDetailReinforceSkill _reinforceSkillObj;
    [Bind] private HeroDetailCostume _costumeObj;

    private BottomTabType _curBottomTabType;

    /// <summary>In the order of the keys at the lower edge.</summary>
    public enum BottomTabType
    {
        Hero,
        Weapon,
        Skill,
        Costume,
    }

    private bool IsMoving => _reinforceSkillObj.IsTween || _heroUpgradeObj.IsTween || _awakenObj.IsTween || _costumeObj.IsTween;

    public override PageId GetId() => PageId.HeroDetail;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        foreach (var panel in Panels())
        {
            panel.OnInitialize(content);
            panel.GameObject.SetActive(false);
        }

        (_curBottomTabType, _selectEquipIndex) = (BottomTabType.Hero, 0);
    }

    /// <summary>Whoever comes back from where something is to be had finds the tab, the promotion or the awakening for which it was needed.</summary>
    public override void Open(bool playOpenSound = true)
    {
        _goLockPlane.SetActive(false);
        base.Open(playOpenSound);
        _content.UpdateHero();
        _tgBottomTab.SelectQuietly((int)_curBottomTabType);
        ShowHero();
    }

    public override void Close()
    {
        base.Close();
        foreach (var panel in Panels()) panel.GameObject.SetActive(false);
        _figureInfo.StopAction();
        SoundManager.StopVoice();
        if (_content != null) _content.OnEndContent();
    }

    /// <summary>The back key leaves what is open on the page before it leaves the page.</summary>
    public override bool OnClick_Escape()
    {
        if (GameService.Instance.TutorialManager.IsPlaying(TutorialType.OutGame) || _goLockPlane.ActiveSelf || IsWaitEscape) return false;
        if (_selectLevelObj.IsActiveSelf)
        {
            CloseLevelSelector();
            return true;
        }

        foreach (var panel in new HeroDetailObjectBase[] { _heroUpgradeDoneObj, _awakenDoneObj, _heroUpgradeObj, _awakenObj })
        {
            if (!panel.IsActiveSelf) continue;
            panel.EndAni();
            return true;
        }

        if (!_reinforceSkillObj.IsActiveSelf) return base.OnClick_Escape();
        SetBottomTabView(BottomTabType.Hero);
        return true;
    }

    protected override void OnCreated()
    {
        foreach (var panel in Panels()) panel.GameObject.SetActive(false);
    }

    protected override void OnStarted()
    {
        _btnBack.Clicked += () => OnClick_Escape();
        _btnIllust.Clicked += () => OnClick_Move(_content.OnIllust);
        _btnClass.Clicked += () => _content.OnUnitClassTooltip(_btnClass.Transform.Position);
        _btnLeftMove.Clicked += () => OnClick_Move(_content.UpdateLeftMove);
        _btnRightMove.Clicked += () => OnClick_Move(_content.UpdateRightMove);
        _figureInfo.ClickEvent(OnClick_Figure);
        _tgBottomTab.Changed += index => OnClick_Tab((BottomTabType)index);
        _tgBottomTab.Repeated += UncoverSheet;
        foreach (var stat in _txtStats) stat.ClickEvent = OnClick_StatIcon;
        StartGrowth();
        StartEquipment();
    }

    private IEnumerable<HeroDetailObjectBase> Panels() =>
        [_selectLevelObj, _reinforceSkillObj, _costumeObj, _heroUpgradeObj, _heroUpgradeDoneObj, _awakenObj, _awakenDoneObj];

    private void OnClick_Figure()
    {
        if (_curBottomTabType == BottomTabType.Hero && !_heroUpgradeObj.IsActiveSelf) _figureInfo.ShowAction(_content.Unit.UnitDialogScriptId);
    }

    private void OnClick_StatIcon(StatType type)
    {
        CloseLevelSelector();
        _content.OnStatTooltip(type);
    }

    [Bind] private void OnClick_Appraisal() => TellOfDevelopment();

    [Bind] private void OnClick_Lock() => TellOfDevelopment();

    [Bind] private void OnClick_LevelInit() => TellOfDevelopment();

    private void OnClick_Move(Action move)
    {
        if (IsMoving || IsWaitEscape) return;
        move();
        ShowHero();
    }

    private void OnClick_Tab(BottomTabType type)
    {
        ContentsType? needed = type switch { BottomTabType.Weapon => ContentsType.Equip, BottomTabType.Costume => ContentsType.Costume, _ => null };
        if (needed is { } contents) DataManager.ContentUnlock.OpenContent(contents, () => SetBottomTabView(type));
        else SetBottomTabView(type);
        _tgBottomTab.SelectQuietly((int)_curBottomTabType);
    }

    private void SetBottomTabView(BottomTabType type)
    {
        CloseLevelSelector();
        if (IsMoving) return;
        _curBottomTabType = type;
        _tgBottomTab.SelectQuietly((int)type);
        UncoverSheet();
        if (type != BottomTabType.Hero) _figureInfo.StopAction();
        ShowTab();
    }

    /// <summary>What lies over the sheet of the chosen tab makes way for it.</summary>
    private void UncoverSheet()
    {
        CloseLevelSelector();
        _heroUpgradeObj.EndAni();
        _awakenObj.EndAni();
    }

    /// <summary>Puts the sheet of the chosen tab before the hero.</summary>
    private void ShowTab()
    {
        var type = _curBottomTabType;
        if (type == BottomTabType.Skill && !HasSkills())
        {
            ToastManager.ShowSystemMsgStringId("HeroInfo_SkillUp_LowStar");
            SetBottomTabView(BottomTabType.Hero);
            return;
        }

        ShowGrowthKeys(type == BottomTabType.Hero);
        _goUnitLv.SetActive(type != BottomTabType.Weapon);
        _goEquipInfo.SetActive(type == BottomTabType.Weapon);
        RefreshStat(false);
        if (type == BottomTabType.Skill) _reinforceSkillObj.Show(_content.GetReinforceSkillItemInfo());
        else _reinforceSkillObj.EndAni();
        if (type == BottomTabType.Costume) _costumeObj.Show(_content.GetCostumeData());
        else _costumeObj.EndAni();
    }

    private bool HasSkills() => HeroDataManager.GetHeroGradeSkillCount(_content.Row.Grade) > 0;
}

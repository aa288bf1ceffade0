using Game.Services.Assets;
using Game.Services.Sounds;
using Game.Services.Texts;
using Game.Ui.Popups;
using Game.Ui.Tooltips;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Animation.Skeletons;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Platform;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using QvMetaTable.Repositories.Client;
using QvMetaTable.Tables;

namespace Game.Features.Heroes;

/// <summary>
/// A hero introduces themselves, over the whole screen. Whoever comes for the first time makes an entrance and speaks; a tap does not wait
/// for its end.
/// </summary>
public sealed class CommonUnitInfoPopup : Popup, IPopupFor<UnitToShow>
{
    private const string Idle = "idle";
    private const string Attack = "attack";
    private const float CoverSeconds = 0.4f;
    private const float SpeechSeconds = 2.6f;
    private const float TooltipWidth = 500;

    [Bind] private Image _imgBg;
    [Bind] private Image _imgCenterBg;
    [Bind] private Image _imgFloor;
    [Bind] private Image _imgSmallFloor;
    [Bind] private Image _imgNameLine;
    [Bind] private Text _txtName;
    [Bind] private Image _imgClassBg;
    [Bind] private Image _imgClass;
    [Bind] private Image _imgAttribute;
    [Bind] private GameObject _goNew;
    [Bind] private SkeletonGraphic _illust;
    [Bind] private SkeletonGraphic _sd;
    [Bind] private GameObject _goSpeech;
    [Bind] private Text _txtSpeech;
    [Bind] private UIStarGrade _starGrade;
    [Bind] private GameObject _goSkill;
    [Bind] private HeroDetailReinforceSkillIcon[] _skillIcons = [];
    [Bind] private Text _txtClothes;
    [Bind] private GameObject _goEnd;
    [Bind] private CanvasGroup _cover;
    [Bind] private GameObject _goDark;
    [Bind] private GameObject _goLight;
    [Bind] private Button _btnSkip;

    private UnitToShow? _shown;

    /// <summary>The one popup serves every hero, so a figure that comes late may belong to the one before.</summary>
    private int _openings;

    public override void Open(bool playOpenSound = true)
    {
        base.Open(false);
        // It fills the screen from the first moment.
        Tween.KillAll(Transform, true);
    }

    public async Task ShowAsync(UnitToShow what)
    {
        int opening = ++_openings;
        _shown = what;
        CancelCalls();
        _cover.GameObject.SetActive(true);
        _cover.Alpha = 1;
        // Whoever makes an entrance steps out of the light.
        _goLight.SetActive(what.IsAnim);
        _goDark.SetActive(!what.IsAnim);
        _goEnd.SetActive(false);
        _goSpeech.SetActive(false);
        _btnSkip.GameObject.SetActive(false);
        ShowInfo(what.Unit);
        ShowSkills(what.Unit);
        ShowClothes(what);
        _goNew.SetActive(what.IsNew);
        int costume = what.Costume?.Id ?? 0;

        // The dark cover would flash between the page and the card.
        using var picture = what.IsAnim ? null : PictureHold.Begin();
        await GameUtils.SetUnitSpineAsync(_illust, what.Unit.Id, costume, false, ResourceType.Illust, UnitSpineViewType.None);
        if (IsGone || opening != _openings) return;
        await GameUtils.SetUnitSpineAsync(_sd, what.Unit.Id, costume, false, ResourceType.SD, UnitSpineViewType.None);
        if (IsGone || opening != _openings) return;
        _ = _cover.FadeTo(0, what.IsAnim ? CoverSeconds : 0).OnComplete(() => _cover.GameObject.SetActive(false));
        if (what.IsAnim) Appear(what);
        else ShowAnimStop();
    }

    public override void Close()
    {
        _openings++;
        CancelCalls();
        base.Close();
    }

    public override bool OnClick_Escape()
    {
        if (!_btnSkip.GameObject.ActiveSelf) return base.OnClick_Escape();
        ShowAnimStop();
        return true;
    }

    protected override void OnStarted()
    {
        _btnSkip.Clicked += ShowAnimStop;
        for (int i = 0; i < _skillIcons.Length; i++)
        {
            int index = i;
            _skillIcons[i].ClickEvent = () => OnClick_Skill(index);
        }
    }

    private void ShowInfo(UnitData unit)
    {
        // Heroes of six stars bring a home of their own.
        bool isLegend = unit.BirthGrade == BirthGrade.Star6;
        string color = unit.ColorType.LowerName();
        _imgBg.Sprite = isLegend ? SpriteService.GetUnitInfoBg(unit.ResourceId) : SpriteService.GetUnitInfoBg(unit.ColorType);
        _imgCenterBg.Sprite = isLegend ? SpriteService.GetUnitInfoCenterBg(unit.ResourceId) : SpriteService.GetUnitInfoCenterBg(unit.ColorType);
        _imgFloor.Sprite = _imgSmallFloor.Sprite = isLegend ? SpriteService.GetUnitInfoFloor(unit.ResourceId) : SpriteService.GetUnitInfoFloor(unit.ColorType);
        _imgNameLine.Sprite = Sprites.Find($"ribbon_{color}") ?? _imgNameLine.Sprite;
        _txtName.Value = LocalText.GetString(unit.StrName);
        _imgClass.Sprite = AtlasService.GetUnitInfoClass(unit.ClassType);
        _imgClassBg.Sprite = AtlasService.GetUnitInfoClassBg(unit.ColorType);
        _imgAttribute.GameObject.SetActive(DataManager.SettingBlockDataManager.SettingBlockData.UseSymbol);
        _imgAttribute.Sprite = AtlasService.GetUnitInfoAttributeIcon(unit.ColorType);
        _txtSpeech.Value = LocalText.GetScriptString(MetaTableManager.UnitScriptGroupRepository.Get(unit.UnitDialogScriptId)?.UnitInfoPopUp);
    }

    private void ShowSkills(UnitData unit)
    {
        _goSkill.SetActive(unit.BirthGrade > BirthGrade.Star2);
        var skills = MetaTableManager.UnitCustomRepository.Get(unit.Id);
        string?[] icons =
        [
            skills.GetActiveSkillByLevel(1)?.Data.IconName, skills.GetPassiveSkillByLevel(0, 1)?.Data.IconName,
            skills.GetPassiveSkillByLevel(1, 1)?.Data.IconName, skills.AwakenSkill?.Data.IconName,
        ];
        for (int i = 0; i < _skillIcons.Length; i++) _skillIcons[i].UpdateView(icons[i] is { } icon ? new HeroDetailContent.SkillData(icon, 0, 0, false) : null, 0);
    }

    /// <summary>New clothes are not the hero, who may never have come yet: they have a name of their own, and say whom they are for.</summary>
    private void ShowClothes(UnitToShow what)
    {
        _txtClothes.GameObject.SetActive(what.IsAboutCostume);
        _starGrade.GameObject.SetActive(!what.IsAboutCostume);
        _imgClassBg.GameObject.SetActive(!what.IsAboutCostume);
        if (what is not { IsAboutCostume: true, Costume: { } costume }) return;
        _goSkill.SetActive(false);
        _imgAttribute.GameObject.SetActive(false);
        _txtSpeech.Value = "";
        _txtName.Value = LocalText.GetString(costume.StrName);
        string hero = LocalText.GetString(what.Unit.StrName);
        _txtClothes.Value = LocalText.GetStringFormat(DataManager.Hero.ContainsUnitMetaId(what.Unit.Id) ? "Costume_For_Hero" : "Costume_For_Hero_Absent", hero);
    }

    private void Appear(UnitToShow what)
    {
        var (opening, extra) = what.Unit.BirthGrade switch
        {
            BirthGrade.Star6 => (SoundManager.Efx.OpenUnitInfo6Star, SoundManager.Efx.UniqueAppearance),
            BirthGrade.Star5 => (SoundManager.Efx.OpenUnitInfo5Star, SoundManager.Efx.UniqueAppearance),
            _ => (SoundManager.Efx.OpenUnitInfo, SoundManager.Efx.NormalAppearance),
        };
        SoundManager.PlayUISound(opening);
        if (what.IsRewarded && what.Unit.BirthGrade > BirthGrade.Star2) SoundManager.PlayUISound(extra);
        _btnSkip.GameObject.SetActive(true);
        _goSpeech.SetActive(_txtSpeech.Value.Length > 0);
        _illust.PlayOnce(Attack, Idle);
        CallLater(LocalText.SecondsToRead(_txtSpeech.Value, SpeechSeconds), ShowAnimStop);
    }

    /// <summary>The end of the entrance: all about the hero, and the way on.</summary>
    private void ShowAnimStop()
    {
        CancelCalls();
        _btnSkip.GameObject.SetActive(false);
        _goSpeech.SetActive(false);
        _goEnd.SetActive(true);
        _sd.PlayOnce(Attack, Idle);
        if (_shown is null or { IsAboutCostume: true }) return;
        _starGrade.SetStarGrade((int)_shown.Unit.BirthGrade, false, _shown.PromoteCount);
        _starGrade.StartStarAnim();
    }

    private void OnClick_Skill(int index)
    {
        if (_shown == null) return;
        var (name, desc) = MetaTableManager.UnitCustomRepository.Get(_shown.Unit.Id).GetSkillInfoData(index, 1);
        TooltipManager.ShowNameTitleBodyTooltip(name, "", desc, TooltipPivotType.Down, TextAlign.Left, TooltipWidth);
        TooltipManager.SetPosition(_goSkill.Transform.Position);
    }
}

using System.Globalization;
using Game.Data;
using Game.Services.Sounds;
using Game.Services.Texts;
using Game.Shell;
using Game.Ui;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;

namespace Game.Features.Heroes;

/// <content>Draws the hero.</content>
public sealed partial class HeroDetailPage
{
    [Bind] private Text _txtUnitLv;
    [Bind] private Text _txtUnitMaxLv;
    [Bind] private CountingText _txtPower;
    [Bind] private StatInfo[] _txtStats = [];

    /// <summary>After the hero has changed: the numbers run to their new values.</summary>
    public void RefreshData()
    {
        _txtPower.Value = _content.Row.Power;
        RefreshStat(true);
        RefreshGrowth();
        RefreshEquipment();
        RefreshBadge();
    }

    /// <summary>After the server has corrected what was shown.</summary>
    public void Redraw()
    {
        Refresh();
        ShowTab();
    }

    /// <summary>Another hero has come.</summary>
    public void ShowHero()
    {
        CloseLevelSelector();
        _figureInfo.StopAction();
        Refresh();
        // What is open goes on with the next hero, who may not have it.
        if (_heroUpgradeObj.IsActiveSelf) OnClick_HeroUpgradeMode();
        else if (_awakenObj.IsActiveSelf) OnClick_AwakenMode();
        else ShowTab();
    }

    private void Refresh()
    {
        var (row, unit) = (_content.Row, _content.Unit);
        string color = unit.ColorType.LowerName();
        _txtName.Value = LocalText.GetString(unit.StrName);
        _imgRibbon.Sprite = Sprites.Find($"ribbon_{color}") ?? _imgRibbon.Sprite;
        _imgClass.Sprite = AtlasService.GetUnitInfoClass(unit.ClassType);
        _imgClassBg.Sprite = AtlasService.GetUnitInfoClassBg(unit.ColorType);
        _imgColorSymbol.GameObject.SetActive(DataManager.SettingBlockDataManager.SettingBlockData.UseSymbol);
        _imgColorSymbol.Sprite = AtlasService.GetUnitInfoAttributeIcon(unit.ColorType);
        _btnLeftMove.GameObject.SetActive(_content.IsList && _content.CurIndex > 0);
        _btnRightMove.GameObject.SetActive(_content.IsList && _content.CurIndex < _content.HeroDataCount - 1);
        _btnReinforceSkillTab.GameObject.SetActive(HasSkills());
        _txtPower.Jump(row.Power);
        RefreshLevel(row.Lv);
        RefreshMaxLevel();
        RefreshStarGrade();
        RefreshFigureUnit();
        RefreshStat(false);
        RefreshGrowth();
        RefreshEquipment();
        RefreshBadge();
        PlayVoice();
    }

    private void RefreshLevel(int level) => _txtUnitLv.Value = UIUtils.ToLevelString(level);

    private void RefreshMaxLevel() => _txtUnitMaxLv.Value = string.Create(CultureInfo.InvariantCulture, $"/ {_content.MaxLevel}");

    private void RefreshStarGrade() => _uiStarGrade.SetStarGrade(_content.Row.Grade, _content.Row.IsAwaken, _content.Row.PromoteCount);

    private void RefreshFigureUnit()
    {
        _figureInfo.SetFigureUnit(_content.Row);
        string? place = _content.Row.CostumeData?.BgResourceName;
        _imgBg.Sprite = string.IsNullOrEmpty(place) ? SpriteService.GetHeroesBg(_content.Unit) : SpriteService.GetHeroesBg(place);
    }

    private void RefreshBadge()
    {
        foreach (var badge in _uiHeroBadges)
        {
            badge.SetData(_content.Unit.Id);
            if (_content.IsAcquiredHero) badge.UpdateView();
            else badge.SetActive(false);
        }

        DataManager.Badge.SetData(BadgeDataManager.Category.Hero);
    }

    private void RefreshStat(bool runs)
    {
        foreach (var stat in _txtStats)
        {
            long plus = _curBottomTabType == BottomTabType.Weapon ? _content.GetStatValueEquipPlus(stat.Type, _selectEquipIndex) : 0;
            stat.Show(_content.GetStatValue(stat.Type), plus, runs);
        }
    }

    /// <summary>Heroes speak one language.</summary>
    private void PlayVoice()
    {
        string? voice = MetaTableManager.UnitScriptGroupRepository.Get(_content.Unit.UnitDialogScriptId)?.UnitInfoPage01Voice;
        if (!string.IsNullOrEmpty(voice) && GameService.Instance.GetLocalizeType() == LocalizeType.JPN) SoundManager.Play_Voice(voice);
    }
}

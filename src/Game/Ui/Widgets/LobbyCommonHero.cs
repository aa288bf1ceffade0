using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Tables;

namespace Game.Ui.Widgets;

/// <summary>
/// A place for a hero, ready for layouts of the lobby. Foes show their level. What is told of a hero of the player is up to the widget that
/// derives from this one.
/// </summary>
public class LobbyCommonHero : ContentViewBase
{
    [Bind] private Text _txtLv;
    [Bind] private GameObject _goLvBg;
    [Bind] private Text _txtSkillLv;
    [Bind] private GameObject _goSkillBg;

    [Bind] protected Image? _imgFrame;
    [Bind] protected Image? _imgIcon;
    [Bind] protected Image? _imgType;
    [Bind] protected Text? _txtName;
    [Bind] protected UIStarGrade? _starGrade;
    [Bind] protected GameObject? _goSelectedHost;
    [Bind] protected GameObject? _goSelectedSource;
    [Bind] protected GameObject? _goLocked;
    [Bind] protected GameObject? _goMaxSkillLv;
    [Bind] protected GameObject? _goMaxGrade;

    public void SetActive(bool isValue) => GameObject.SetActive(isValue);

    public void SetActive_DetailInfo(bool isValue)
    {
        _txtLv.GameObject.SetActive(isValue);
        _goLvBg.SetActive(isValue);
        SetActiveSkill(isValue);
    }

    public virtual void Set_Info(int heroTableId)
    {
        if (MetaTableManager.UnitRepository.Get(heroTableId) is { } hero) Set_Info(hero);
    }

    public virtual void Set_Info(UnitData hero) { }

    /// <summary>Foes have no skills that one could train.</summary>
    public void Set_MobInfo(UnitData unit, int level)
    {
        Set_Info(unit);
        _txtLv.Value = UIUtils.ToLevelString(level);
        SetActiveSkill(false);
    }

    private void SetActiveSkill(bool isValue)
    {
        _txtSkillLv.GameObject.SetActive(isValue);
        _goSkillBg.SetActive(isValue);
    }
}

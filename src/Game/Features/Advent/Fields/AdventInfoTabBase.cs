using Game.Ui;
using Game.Ui.Widgets;
using QvEngine.Layouts;
using InfoData = Game.Features.Advent.Fields.AdventFieldBossInfoContent.InfoData;

namespace Game.Features.Advent.Fields;

/// <summary>A board about the parade's leader.</summary>
public abstract class AdventInfoTabBase : ContentViewBase
{
    [Bind] private UIMonsterName? _name;

    /// <summary>Shows or hides the board. It is filled when it is seen: a list knows its room only then.</summary>
    public void SetActive(bool active, InfoData data)
    {
        GameObject.SetActive(active);
        if (!active) return;
        var monster = data.MonsterCustomData.Data;
        if (_name != null) _name.SetData(new UIMonsterName.NameData(monster, monster.StrName ?? ""));
        UpdateView(data);
    }

    protected abstract void UpdateView(InfoData data);
}

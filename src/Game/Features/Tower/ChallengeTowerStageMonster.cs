using Game.Services.Assets;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Tooltips;
using QvEngine;
using QvEngine.Animation.Skeletons;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Tables;

namespace Game.Features.Tower;

/// <summary>Somebody who waits on a floor, for a layout that lists them. A tap tells more.</summary>
public sealed class ChallengeTowerStageMonster : ContentViewBase
{
    [Bind] private SkeletonGraphic _sgMonster;
    [Bind] private Image _imgMonsterColor;
    [Bind] private Image _imgMonsterClass;
    [Bind] private Text _txtMonsterName;
    [Bind] private Button _btn;

    private MonsterData? _monsterData;

    public void SetParent(GameObject parent) => GameObject.SetParent(parent);

    /// <param name="index">Their place among the monsters of the floor that was chosen.</param>
    public void UpdateView(int index, int monsterId)
    {
        if (MetaTableManager.MonsterRepository.Get(monsterId) is not { } monster) return;
        _monsterData = monster;
        GameUtils.SetMonsterSpine(_sgMonster, monsterId);
        _imgMonsterColor.Sprite = AtlasService.GetUnitColor(monster.ColorType);
        _imgMonsterClass.Sprite = AtlasService.GetUnitClass(monster.ClassType);
        _txtMonsterName.Value = GetEnabledMonsterName(index);
    }

    /// <summary>Empty for a place that the floor does not have.</summary>
    public static string GetEnabledMonsterName(int index)
    {
        var floor = DataManager.ChallengeTower.TowerData;
        int monsterId = index switch
        {
            0 => floor?.W1M1Unit,
            1 => floor?.W1M2Unit,
            2 => floor?.W1M3Unit,
            3 => floor?.W1M4Unit,
            4 => floor?.W1M5Unit,
            _ => null,
        } ?? 0;
        return MetaTableManager.MonsterRepository.Get(monsterId) is { } monster ? LocalText.GetString(monster.StrName) : "";
    }

    protected override void OnStarted() => _btn.Clicked += OnClick;

    private void OnClick()
    {
        if (_monsterData == null) return;
        TooltipManager.ShowMonster(_monsterData, TooltipPivotType.Up);
        TooltipManager.SetPosition(Transform.Position);
    }
}

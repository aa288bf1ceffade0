using System.Numerics;
using Game.Ui.Rows;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Tables;

namespace Game.Features.Campaign;

/// <summary>Somebody who waits at a stage. The boss stands out.</summary>
public sealed class MonsterListItem : ListItem<MonsterListItem.MonsterListItemData>
{
    private const float BossScale = 1.1f;

    [Bind] private Image _imgFrame;
    [Bind] private Image _imgItemIcon;
    [Bind] private Image _imgClassType;
    [Bind] private Image _imgColorSymbol;
    [Bind] private GameObject _boardBoss;

    protected override void Show(MonsterListItemData data)
    {
        if (data.MonsterData is not { } monster) return;
        _imgItemIcon.Sprite = AtlasService.GetMonsterIcon(monster);
        _imgClassType.Sprite = AtlasService.GetUnitClass(monster.ClassType);
        _imgFrame.Sprite = AtlasService.GetUnitSmallFrame(monster.ColorType, monster.BirthGrade);
        ShowColorSymbol(_imgColorSymbol, monster.ColorType);
        _boardBoss.SetActive(data.IsBoss);
        Transform.Scale = new Vector2(data.IsBoss ? BossScale : 1);
    }

    /// <param name="monsterData">Null for a monster that this version does not know.</param>
    public sealed class MonsterListItemData(MonsterData? monsterData, bool isBoss) : ListItemData
    {
        public MonsterData? MonsterData => monsterData;

        public bool IsBoss => isBoss;
    }
}

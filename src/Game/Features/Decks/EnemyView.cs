using System.Numerics;
using Game.Services.Assets;
using Game.Ui;
using Game.Ui.Tooltips;
using QvEngine;
using QvEngine.Animation.Skeletons;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using QvMetaTable.Repositories.Client;

namespace Game.Features.Decks;

/// <summary>Somebody who waits on the other side. A tap tells more.</summary>
public sealed class EnemyView : ContentViewBase
{
    private const float Distance = 134;
    private const float Depth = 22;
    private const float UsualShadow = 1.4f;

    [Bind] private Transform _stand;
    [Bind] private Image _imgFloor;
    [Bind] private SkeletonGraphic _sg;
    [Bind] private Image _imgAttributeMark;
    [Bind] private GameObject _goBoss;
    [Bind] private GameObject _goDead;
    [Bind] private Button _btn;

    private UnitDataBase? _info;
    private bool _isBoss;

    /// <summary>Puts a team side by side, every other one a step back, so that a small one stands in the middle.</summary>
    public static void Arrange(ReadOnlySpan<EnemyView> team)
    {
        for (int i = 0; i < team.Length; i++)
        {
            bool isBehind = (team.Length - 1 - i) % 2 != (team.Length - 1) / 2 % 2;
            team[i].Transform.AnchoredPosition = new Vector2((i - ((team.Length - 1) / 2f)) * Distance, team[i]._isBoss || !isBehind ? 0 : Depth);
        }
    }

    public void Hide() => GameObject.SetActive(false);

    public void Show(EnemyData enemy)
    {
        GameUtils.SetMonsterSpine(_sg, enemy.MonsterData.Id, UnitSpineViewType.DeckSetup);
        Show(enemy.MonsterData.ColorType, enemy.MonsterInfo, enemy.IsBoss, false);
    }

    public void Show(EnemyHeroAdapter hero)
    {
        GameUtils.SetUnitSpine(_sg, hero.UnitData.Id, ResourceType.SD, hero.CostumeMetaId, hero.IsAwaken, UnitSpineViewType.DeckSetup);
        Show(hero.UnitData.ColorType, hero.UnitInfo, false, hero.IsGrayScale);
    }

    protected override void OnStarted() => _btn.Clicked += OnClick_EnemyTooltip;

    private void Show(ColorType color, UnitDataBase info, bool isBoss, bool isBeaten)
    {
        const float BossScale = 1.25f;
        (_info, _isBoss) = (info, isBoss);
        GameObject.SetActive(true);
        GameUtils.SetUnitSpineShadow(_sg, false);
        _sg.Effect = isBeaten ? GreyEffect.Full : null;
        _stand.Scale = new Vector2(isBoss || DataManager.GameMode.GetModeShadowSize() > UsualShadow ? BossScale : 1);
        _imgFloor.Sprite = SpriteService.GetUnitInfoFloor(color);
        _imgFloor.GameObject.SetActive(!isBeaten);
        _imgAttributeMark.GameObject.SetActive(DataManager.SettingBlockDataManager.SettingBlockData.UseSymbol);
        _imgAttributeMark.Sprite = AtlasService.GetEnemyAttributeIcon(color);
        _goBoss.SetActive(isBoss);
        _goDead.SetActive(isBeaten);
    }

    private void OnClick_EnemyTooltip()
    {
        if (_info == null) return;
        TooltipManager.ShowUnitInfo(_info, TooltipPivotType.Up);
        TooltipManager.SetPosition(Transform.Position);
    }
}

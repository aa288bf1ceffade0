using System.Collections;
using System.Numerics;
using Game.Battle.Units;
using Game.Services;
using QvEngine.Layouts;

namespace Game.Battle.Hud;

/// <summary>Gives every fighter a view on the battle's canvases: the player's heroes their cards, all others their place on the field.</summary>
public sealed class UnitViews(UICanvas canvases)
{
    private const int BossWidth = 10;

    private readonly FieldEnvironment _field = canvases.GameObject.GetInChildren<FieldEnvironment>()!;
    private readonly IngameCardView _cards = canvases.GameObject.GetInChildren<IngameCardView>()!;

    public UIUnitBase Create(UnitBase unit) => unit is FieldUnit foe ? CreateFigure(foe) : CreateCard(unit);

    /// <summary>Lets the enemies of a wave enter together.</summary>
    public IEnumerator Spawn(IReadOnlyList<UnitBase> enemies)
    {
        var group = new EnumeratorThread(canvases);
        foreach (var enemy in enemies) group.Run(enemy.UI.Spawn());
        yield return group.Wait();
    }

    private UICardUnit CreateCard(UnitBase hero)
    {
        var card = _cards.CreateSlot();
        card.Unit = hero;
        card.Initialize(hero.UId, hero.MetaId, hero.HasSkill(ActiveSkillType.Mana, out _), hero.CurrentHp, hero.MaxHp, hero.Awaken, hero.CostumeMetaId);
        card.InitMp(hero.MpPct);
        return card;
    }

    private UIFieldUnit CreateFigure(FieldUnit foe)
    {
        string kind = foe is FieldHero ? nameof(UIFieldHero) : foe.Volume.Width < BossWidth ? nameof(UIFieldMonster) : nameof(UIFieldMonsterBoss);
        var figure = LayoutLibrary.Load("UI/Ingame/" + kind).Create<UIFieldUnit>(canvases[CanvasLayer.FieldUnit].GameObject);
        var middle = new Vector2(foe.Volume.X + (foe.Volume.Width / 2), foe.Volume.Y + (foe.Volume.Height / 2));
        figure.Unit = foe;
        figure.Transform.Position = _field.GetCoordTransform(middle.X, middle.Y);
        figure.Initialize(
            foe.UId, foe.MetaId, foe.ColorType, foe.CurrentTurn, foe.HasSkill(ActiveSkillType.Mana, out _), foe.CurrentHp, foe.MaxHp,
            new Vector2(foe.Volume.Width, foe.Volume.Height), foe.CostumeMetaId);
        figure.SetOrder((int)middle.Y);
        return figure;
    }
}

using Game.Services.Assets;
using QvApiModels.Hero;
using QvEngine;
using QvEngine.Animation.Skeletons;
using QvEngine.Layouts;
using QvMetaTable.Defines;

namespace Game.Battle.Results;

/// <summary>The troop after its battle: it cheers, or it sleeps. Anybody of it may have the place in front.</summary>
public sealed class IngameResultPopupSpineSet : Component
{
    /// <summary>The first one is in front.</summary>
    [Bind] private SkeletonGraphic[] _sgEx;

    [Bind] private string _animation;

    /// <summary>A small troop leaves places free.</summary>
    public void Show(IReadOnlyList<HeroInventoryUnitWithCostume> heroes)
    {
        int first = Chance.Range(0, heroes.Count);
        for (int i = 0; i < _sgEx.Length; i++)
        {
            _sgEx[i].GameObject.Parent!.SetActive(i < heroes.Count);
            if (i >= heroes.Count) continue;
            var hero = heroes[(first + i) % heroes.Count];
            GameUtils.SetUnitSpine(_sgEx[i], hero.UnitMetaId, ResourceType.SD, hero.CostumeMetaId, hero.IsAwaken);
            _sgEx[i].Play(_animation);
        }
    }
}

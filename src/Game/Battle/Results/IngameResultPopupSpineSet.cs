using Game.Services.Assets;
using QvApiModels.Hero;
using QvEngine;
using QvEngine.Animation.Skeletons;
using QvEngine.Layouts;
using QvMetaTable.Defines;
using QvMetaTable.Repositories.Client;

namespace Game.Battle.Results;

/// <summary>
/// Who is seen beside a result: the troop, which cheers or sleeps, or one figure alone, which says how well the battle went.
/// </summary>
public sealed class IngameResultPopupSpineSet : Component
{
    /// <summary>Places for the troop. The first one is in front.</summary>
    [Bind] private SkeletonGraphic[] _sgEx = [];

    /// <summary>The place of a figure alone.</summary>
    [Bind] private SkeletonGraphic? _sgExWin;

    [Bind] private string _animation;

    /// <summary>Hosts of a win, one of whom comes.</summary>
    [Bind] private int[] _normalWinUINpcSettingIds = [];
    [Bind] private int[] _closeWinUINpcSettingIds = [];

    /// <summary>Anybody of the troop may have the place in front. A small troop leaves places free.</summary>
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

    public void SetNormalWinSpine() => SetSpine(_normalWinUINpcSettingIds);

    public void SetCloseWinSpine() => SetSpine(_closeWinUINpcSettingIds);

    /// <summary>One of the heroes, as large as life.</summary>
    public void SetPerfectWinSpine(HeroInventoryUnitWithCostume hero)
    {
        if (_sgExWin != null) GameUtils.SetUnitSpine(_sgExWin, hero.UnitMetaId, ResourceType.Illust, hero.CostumeMetaId, hero.IsAwaken, UnitSpineViewType.Result);
    }

    private void SetSpine(int[] hosts)
    {
        if (_sgExWin == null) return;
        GameUtils.SetUINpcSpine(_sgExWin, hosts[Chance.Range(0, hosts.Length)]);
        _sgExWin.Play(_animation);
    }
}

using Game.Data;
using Game.Services;
using Game.Ui.Rows.Heroes;
using QvApiModels.Hero;
using QvMetaTable.Defines;

namespace Game.Features.Heroes;

/// <content>Equipment and costumes.</content>
public sealed partial class HeroDetailContent
{
    private HeroEquipReinforceContent _heroEquipReinforce = null!;
    private HeroEquipInfoContent _heroEquipInfo = null!;

    /// <summary>At this level a piece is full, until it is unleashed.</summary>
    public int ReleaseLevel { get; private set; }

    /// <summary>What of the hero's value comes from a single piece. Some pieces add a number, others a share.</summary>
    public long GetStatValueEquipPlus(StatType type, int index)
    {
        if (Owned is not { } hero || Row.EquipListItemDatas.ElementAtOrDefault(index) is not { } piece) return 0;
        var (added, share) = Util.EquipStat(type, Unit.EquipWeaponId, Unit.EquipArmorId, Unit.EquipAccessoryId, hero.EquipLevels ?? []);
        var (ownAdded, ownShare) = Util.GetEquipStatValue(type, piece.Step.Stats);
        return GetStatValue(type) - GetStatValue(type, HeroLevel, Row.PromoteCount, added - ownAdded, share - ownShare);
    }

    /// <summary>All that the hero can wear, what is owned first.</summary>
    public List<HeroCostumeListItem.HeroCostumeListItemData> GetCostumeData() =>
    [
        .. MetaTableManager.UnitCostumeCustomRepository.Get(Unit.Id)
            .Select((costume, i) => new HeroCostumeListItem.HeroCostumeListItemData(i, costume, Row.CostumeData?.Id ?? 0))
            .OrderBy(static costume => costume.IsLock),
    ];

    public void OnReqEquipCostume(long slotId)
    {
        if (Begin()) NetworkHandler.Hero.CostumeEquipAsync(slotId, Row.Id, OnResEquipCostume);
    }

    /// <summary>Opens the popup in which a piece is upgraded, or unleashed when it is full.</summary>
    public async Task OnHeroEquipInfoPopup(EquipListItem.EquipListItemData piece)
    {
        _heroEquipReinforce.SetData(this, piece, piece.ReinforceCount == ReleaseLevel);
        await _heroEquipReinforce.OnStartContentAsync();
    }

    /// <summary>Opens the popup that tells about a piece.</summary>
    public void OnEquipInfoPopup(int index)
    {
        _heroEquipInfo.SetData(this, index);
        _heroEquipInfo.OnStartContent();
    }

    public void OnReqEquipReinforce(int index)
    {
        if (Begin()) NetworkHandler.Hero.EquipLevelupAsync(Row.Id, (EquipPosition)index, OnResEquipReinforce, Recover);
    }

    private void OnResEquipCostume(EquipCostumeResponse? answer)
    {
        End();
        if (answer is not { Hero: { } dressed, EquipCostume: not null } || DataManager.Hero.GetHeroInventoryUnit(dressed.Id) is not { } hero) return;
        (hero.CostumeId, hero.CostumeMetaId) = (dressed.CostumeId, dressed.CostumeMetaId);
        if (hero.Id != Row.Id) return;
        CurHeroData!.Update(hero);
        if (_view != null) _view.OnResEquipCostume();
    }

    private void OnResEquipReinforce(EquipLevelupResponse? answer)
    {
        End();
        if (answer == null || !Receive(answer.SlotId, answer.Consumes, answer.Acquires)) return;
        int index = (int)answer.EquipPosition;
        var hero = Owned!;
        if (index < hero.EquipLevels?.Length) hero.EquipLevels[index] = answer.NewLevel;
        if (index < hero.PassiveSkillIds?.Length) hero.PassiveSkillIds[index] = answer.PassiveSkillId;
        TakeOver();
        if (Row.EquipListItemDatas.ElementAtOrDefault(index) is not { } piece) return;
        _heroEquipReinforce.SetResultData(piece, answer.OriginalLevel, answer.NewLevel, answer.PassiveSkillId);
        if (_view != null) _view.RefreshData();
    }
}

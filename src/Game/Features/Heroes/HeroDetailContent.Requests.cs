using Game.Data;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Popups;
using QvApiModels.Common;
using QvApiModels.Hero;

namespace Game.Features.Heroes;

/// <content>Levels, promotion, awakening and skills at the server. One step at a time; the page stays until its answer is there, whatever it is.</content>
public sealed partial class HeroDetailContent
{
    private bool _isRequest;

    public void OnReqLevelUp()
    {
        if (!Begin()) return;
        NetworkHandler.Hero.LevelupAsync(Row.Id, Math.Max(SelectLevel - HeroLevel, 1), OnResLevelUp, Recover);
    }

    public void OnReqHeroUpgrade()
    {
        if (Begin()) NetworkHandler.Hero.PromoteAsync(Row.Id, OnResPromote, Recover);
    }

    /// <summary>Asks before the hero awakens.</summary>
    public void OnAwaken() => PopupManager.OpenMessagePopup_Deed(
        "", LocalText.GetString("HeroInfo_Awake_ProgressPopUp"), LocalText.GetString("HeroInfo_Btn_Awaken"), Stake.Spends, OnReqAwaken, isDimmedCloseable: true);

    public void OnReqReinforceSkill(int skillUpCount)
    {
        if (Begin()) NetworkHandler.Hero.SkillUpAsync(Row.Id, skillUpCount, OnResReinforceSkill, Recover);
    }

    private void OnReqAwaken()
    {
        if (Begin()) NetworkHandler.Hero.AwakeAsync(Row.Id, OnResAwaken);
    }

    private void OnResLevelUp(LevelupResponse? answer)
    {
        End();
        if (answer == null || !Receive(answer.SlotId, answer.Consumes, answer.Acquires)) return;
        Owned!.Level = answer.NewLevel;
        TakeOver();
        SelectLevel = HeroLevel + 1;
        if (HasReached(Unit.GetPassive1Lv) && IsCheckSkill(SkillPosition.Passive1) || HasReached(Unit.GetPassive2Lv) && IsCheckSkill(SkillPosition.Passive2))
            ToastManager.ShowSystemMsgStringId("HeroInfo_SkillUp_SkillOpen");
        if (_view != null) _view.ShowLevelUpFx(answer.OriginalLevel, answer.NewLevel);

        // Several levels at once may lead past it.
        bool HasReached(int level) => answer.OriginalLevel < level && level <= HeroLevel;
    }

    private void OnResPromote(PromoteResponse? answer)
    {
        End();
        if (answer == null || !Receive(answer.SlotId, answer.Consumes, answer.Acquires)) return;
        long[] before = GetStatValues();
        Owned!.PromoteCount = answer.NewPromoteCount;
        TakeOver();

        // A promotion may fulfil a fate, which makes all heroes stronger. That is known by the time the hero has made their entrance.
        NetworkHandler.InBackground(() => DataManager.Hero.UpdateFateBuffList(hasChanged =>
        {
            if (hasChanged) UpdateAll();
        }));
        _ = CelebratePromotion(answer.OriginalPromoteCount, answer.NewPromoteCount, before);
    }

    /// <summary>From here one can page on to the others, unless the hero is shown alone.</summary>
    private void UpdateAll()
    {
        foreach (var row in (_heroDatas ?? []).Append(_heroData))
            if (row != null && DataManager.Hero.GetHeroInventoryUnit(row.ListItemData.Id) is { } hero) row.Update(hero);
        if (_view != null && _view.IsOpened) _view.RefreshData();
    }

    /// <summary>The hero makes an entrance, and then one reads what the promotion has brought.</summary>
    private async Task CelebratePromotion(int preCount, int curCount, long[] before)
    {
        long hero = Row.Id;
        var costume = MetaTableManager.UnitCostumeRepository.Get(Owned!.CostumeMetaId);
        await Popup.UntilClosed(await PopupManager.OpenCommonUnitInfoPopup(Unit, true, costume: costume, promoteCount: curCount));
        if (!IsGone && _view != null && _view.IsOpened && Row.Id == hero) _view.OnResHeroUpgrade(preCount, curCount, before, GetStatValues());
    }

    private void OnResAwaken(AwakeResponse? answer)
    {
        End();
        if (answer == null || !Receive(answer.SlotId, answer.Consumes, answer.Acquires)) return;
        var hero = Owned!;
        hero.IsAwaken = true;
        DataManager.Hero.AddCostumeData(answer.NewCostumes);
        if (answer.NewCostumes is [var costume, ..]) (hero.CostumeId, hero.CostumeMetaId) = (costume.Id, costume.CostumeMetaId);
        TakeOver();
        if (_view != null) _view.OnAwakenDone(() =>
        {
            if (answer.Acquires is { Count: > 0 } got) PopupManager.OpenRewardPopup(UIUtils.GetRewardList(got));
        });
    }

    private void OnResReinforceSkill(SkillUpResponse? answer)
    {
        End();
        if (answer == null || !Receive(answer.SlotId, answer.Consumes, answer.Acquires)) return;
        Owned!.SkillLevels = answer.NewSkillLevels;
        TakeOver();
        if (_view != null) _view.OnResReinforceSkill(answer.OriginalSkillLevels ?? [], answer.NewSkillLevels ?? []);
    }

    /// <summary>False while another step is under way.</summary>
    private bool Begin()
    {
        if (_isRequest || !IsAcquiredHero) return false;
        SetRequest(true);
        return true;
    }

    private void End() => SetRequest(false);

    private void SetRequest(bool isRunning)
    {
        _isRequest = isRunning;
        if (_view != null) _view.IsWaitEscape = isRunning;
    }

    /// <summary>Books what was paid. False for an answer about somebody else, who is not shown.</summary>
    private bool Receive(long slotId, List<RewardItem>? consumes, List<RewardItem>? acquires)
    {
        if (slotId != Row.Id) return false;
        DataManager.Inventory.UpdateReward(InventoryUpdateType.Consume, consumes);
        DataManager.Inventory.UpdateReward(InventoryUpdateType.Acquires, acquires);
        return true;
    }

    /// <summary>The hero has changed: works out how strong they are now, and shows it wherever the hero is listed.</summary>
    private void TakeOver()
    {
        var hero = Owned!;
        DataManager.Hero.SetStat(hero);
        DataManager.Hero.SetPower(hero.UnitMetaId);
        CurHeroData!.Update(hero);
        SetSkillData();
        UserDataManager.RequestBattlePowerTopHeroes();
    }

    /// <summary>The server says that there is not enough: what is shown here is old. Asks for hero and money, and shows both.</summary>
    private void Recover() => DataManager.Hero.OnReqGetAsync(Row.Id, _ => NetworkHandler.Inventory.CurrencyListAsync(answer =>
    {
        DataManager.Inventory.SetInventoryCurrencies(answer.Currencies);
        if (IsGone || Owned is not { } hero) return;
        CurHeroData!.Update(hero);
        SetSkillData();
        if (_view != null) _view.Redraw();
        if (Row.EquipListItemDatas.ElementAtOrDefault(_heroEquipReinforce.Piece?.Index ?? -1) is { } piece) _heroEquipReinforce.UpdateData(piece);
    }));
}

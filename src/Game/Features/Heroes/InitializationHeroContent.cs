using Game.Data;
using Game.Requests;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Popups;
using Game.Ui.Rows.Heroes;
using QvApiModels.Hero;
using QvCore.Logics;
using QvCore.Models;
using QvMetaTable.Defines;
using static Game.Data.SortDropdownDataManager;
using HeroRow = Game.Features.Heroes.ResetHeroListItem.ResetHeroListItemData;

namespace Game.Features.Heroes;

/// <summary>Turns a hero's level, skills or equipment back to the beginning and returns most of what was spent. Heroes on duty cannot be reset.</summary>
public sealed class InitializationHeroContent : ContentBase
{
    private readonly HashSet<long> _atWar = [];
    private readonly HashSet<long> _inLeague = [];
    private InitializationHeroPage? _view;
    private int _sortType;
    private bool _isDescending;

    /// <summary>Whom the chosen reset would change, in the order in which they are shown.</summary>
    public List<HeroRow> HeroListItemDatas { get; private set; } = [];

    public InitializationType Type { get; private set; }

    /// <summary>Whom the player has chosen.</summary>
    public HeroRow? Selected { get; private set; }

    /// <summary>What the fees of this reset are paid with.</summary>
    public int CostId => Type switch
    {
        InitializationType.Level => (int)MetaTableManager.ResetCostRepository.GetLevelCostID(),
        InitializationType.Skill => (int)MetaTableManager.ResetCostRepository.GetSkillCostID(),
        _ => MetaTableManager.ConstantRepository.GetInt(ConstantKeys.ResetCostData_EquipCostId),
    };

    /// <summary>Whether the chosen reset sends a passive skill to sleep.</summary>
    public bool StopsPassive => Type == InitializationType.Equipment && Selected != null
        && new HeroListItemLarge.HeroListItemLargeData(Selected.HeroData, 0, false, 0).EquipListItemDatas.Exists(static piece => piece.HasPassive);

    public override Task OnStartContentAsync()
    {
        // Whom the player had in mind last time is forgotten: a tap too many must not reach them.
        Selected = null;
        Choose(InitializationType.Level);
        return PageManager.OpenPageAsync(PageId.InitializationHero, page =>
        {
            _view = (InitializationHeroPage)page;
            _view.OnInitialize(this);
        });
    }

    /// <summary>Asks who is on duty. They turn grey when the answer comes; the server would refuse them in any case.</summary>
    public void OnReqUnAvailableHeroResetList()
    {
        NetworkHandler.Guild.UnAvailableHeroResetListAsync(answer => Exclude(_atWar, [.. answer.AttackHeroIds ?? [], .. answer.DefenderHeroIds ?? []]));
        NetworkHandler.League.UnAvailableHeroResetListAsync(answer => Exclude(_inLeague, answer.DefenderHeroIds ?? []));
    }

    public void Choose(InitializationType type)
    {
        Type = type;
        SetHeroData();
    }

    /// <summary>Chooses a hero, or nobody when it is the same again.</summary>
    public void Select(HeroRow? row)
    {
        if (row is { IsBusy: true })
        {
            ToastManager.ShowSystemMsgStringId(row.IsLeagueDefender ? "HeroReset_League_Disable" : "HeroReset_GuildWar_Disable");
            return;
        }

        if (Selected != null) Selected.IsSelected = false;
        Selected = row == Selected ? null : row;
        if (Selected != null) Selected.IsSelected = true;
    }

    public void UpdateHeroSort(int index, bool isDescending)
    {
        (_sortType, _isDescending) = (index, isDescending);
        HeroListItemDatas = [.. HeroListItemDatas.OrderBy(static _ => 0)
            .ThenBySortType(static row => row.HeroListItemData, (HeroSortType)index, isDescending).ThenByDescending(static row => row.Unit.Id)];
    }

    /// <summary>What the reset costs and brings back. Null when there is nothing to turn back.</summary>
    public HeroReset? GetReset(HeroInventoryUnit hero)
    {
        if (HeroDataManager.GetUnitData(hero.UnitMetaId) is not { } unit) return null;
        var tables = MetaTableManager.MetaTableService;
        return Type switch
        {
            InitializationType.Level => Logics.Resets.OfLevel(tables, unit, hero.Level),
            InitializationType.Skill => Logics.Resets.OfSkills(tables, unit, hero.SkillLevels ?? []),
            _ => Logics.Resets.OfEquipment(tables, unit, hero.EquipLevels ?? []),
        };
    }

    /// <summary>The hero as they would be.</summary>
    public HeroRow GetAfter(HeroInventoryUnitWithCostume hero) => new(
        new HeroInventoryUnitWithCostume
        {
            UnitMetaId = hero.UnitMetaId,
            CostumeMetaId = hero.CostumeMetaId,
            PromoteCount = hero.PromoteCount,
            IsAwaken = hero.IsAwaken,
            Level = Type == InitializationType.Level ? 1 : hero.Level,
            SkillLevels = Type == InitializationType.Skill ? [.. (hero.SkillLevels ?? []).Select(static _ => 1)] : hero.SkillLevels,
            EquipLevels = Type == InitializationType.Equipment ? [0, 0, 0] : hero.EquipLevels,
        },
        0)
    {
        Reset = Type,
    };

    /// <summary>Asks once more, if the player can pay for it.</summary>
    public void ShowConfirmPopup()
    {
        if (Selected == null || GetReset(Selected.HeroData) is not { } reset) return;
        if (!HeroDataManager.CanPay([reset.Fee])) ToastManager.ShowSystemMsgStringId("Sys_Msg_Require_Currency");
        else PopupManager.OpenPopup(PopupId.InitializationHero, popup => ((InitializationHeroConfirmPopup)popup).OnInitialize(this));
    }

    public void RequestHeroReset()
    {
        if (Selected == null) return;
        var (hero, type, id) = (Selected.HeroData, Type, NetworkHandler.TransactionId);
        void Done(HeroResetResponse answer) => OnResReset(hero, type, answer);
        if (type == InitializationType.Level) NetworkHandler.Hero.HeroResetLevelAsync(hero.Id, id, Done);
        else if (type == InitializationType.Skill) NetworkHandler.Hero.HeroResetSkillLevelAsync(hero.Id, id, Done);
        else NetworkHandler.Hero.HeroResetEquipmentLevelAsync(hero.Id, id, Done);
    }

    /// <summary>Shows the hero's own page, and what became of them there.</summary>
    public async Task OnHeroDetailMove(HeroRow row)
    {
        var detail = OfScene<HeroDetailContent>();
        detail.SetHeroData(PageId.DeckSetup, row.Unit.Id, Redraw);
        await detail.OnStartContentAsync();
    }

    private void SetHeroData()
    {
        long chosen = Selected?.HeroData.Id ?? 0;
        HeroListItemDatas =
        [
            .. DataManager.Hero.GetHeroInventoryUnits().Where(hero => GetReset(hero) != null)
                .Select((hero, i) => new HeroRow(hero, i)
                {
                    IsSelected = hero.Id == chosen,
                    IsGuildWar = _atWar.Contains(hero.Id),
                    IsLeagueDefender = _inLeague.Contains(hero.Id),
                }),
        ];
        Selected = HeroListItemDatas.Find(static row => row.IsSelected);
        UpdateHeroSort(_sortType, _isDescending);
    }

    private void Exclude(HashSet<long> busy, List<long> heroes)
    {
        busy.Clear();
        busy.UnionWith(heroes);
        Redraw();
    }

    private void Redraw()
    {
        SetHeroData();
        if (_view != null && _view.IsOpened) _view.UpdateHeroView();
    }

    private void OnResReset(HeroInventoryUnitWithCostume hero, InitializationType type, HeroResetResponse answer)
    {
        DataManager.Inventory.UpdateReward(InventoryUpdateType.Consume, answer.Consumes);
        DataManager.Inventory.UpdateReward(InventoryUpdateType.Acquires, answer.Acquires);
        if (answer.Hero is not { } reset) return;
        (hero.Level, hero.SkillLevels, hero.EquipLevels) = (reset.Level, reset.SkillLevels, reset.EquipLevels);
        DataManager.Hero.SetStat(hero);
        DataManager.Hero.SetPower(hero.UnitMetaId);
        DataManager.Badge.SetData(BadgeDataManager.Category.Hero);
        UserDataManager.RequestBattlePowerTopHeroes();
        if (IsGone) return;
        Redraw();
        PopupManager.OpenRewardPopup(UIUtils.GetRewardList(answer.Acquires));
        string name = LocalText.GetString(HeroDataManager.GetUnitData(hero.UnitMetaId)?.StrName);
        ToastManager.ShowSystemMsg(LocalText.GetStringFormat($"HeroReset_{TextName(type)}_Complete", name));
    }

    /// <summary>What the texts call it.</summary>
    internal static string TextName(InitializationType type) => type == InitializationType.Equipment ? "Equip" : type.ToString();
}

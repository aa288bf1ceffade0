using Game.Data;
using Game.Platform;
using Game.Services.Sounds;
using Game.Services.Texts;
using QvEngine.Platform;
using QvMetaTable.Tables;

namespace Game.Features.Advent;

/// <content>The plans, and the march that follows one: its floats and the big top.</content>
public sealed partial class AdventContent
{
    public void OnOperationView() => Show(PageType.Operation);

    public void OnFieldView() => Show(PageType.Field);

    /// <summary>Pays for a plan and follows it.</summary>
    /// <param name="selectAction">When the march has begun. The back key stays refused for it.</param>
    public void OnReqSelectOperation(int operationId, Action? selectAction) => _ = Hold(async () =>
    {
        if (CheckEntryEnd())
        {
            OnBack();
            return;
        }

        if (Advent.CurrentAdventLobby is not { } lobby) return;
        await NetworkHandler.Advent.SelectOperationAsync(lobby.Id, operationId, answer =>
        {
            // The answer to a retry may come when the player is elsewhere.
            DataManager.Inventory.UpdateReward(InventoryUpdateType.Consume, answer.Consumes);
            if (Advent.CurrentAdventLobbyId != lobby.Id) return;
            Advent.SetFieldData(operationId, answer);
            SetFieldData();
            CurPageType = PageType.Field;
            selectAction?.Invoke();
        });
    });

    /// <summary>Pays for other plans.</summary>
    /// <param name="done">In every outcome, with whether there are others.</param>
    public void OnReqRenewOperationAsync(Action done) => _ = Hold(async () =>
    {
        if (CheckEntryEnd()) OnBack();
        else if (Advent.CurrentAdventLobby is { } lobby)
        {
            await NetworkHandler.Advent.SearchOperationAsync(lobby.Id, answer =>
            {
                if (answer == null) return;
                DataManager.Inventory.UpdateReward(InventoryUpdateType.Consume, answer.Consumes);
                if (Advent.CurrentAdventLobbyId != lobby.Id) return;
                Advent.SetOperationData(answer);
                SetOperationData();
            });
        }

        if (!IsGone) done();
    });

    /// <summary>The plan in hand, to look at again.</summary>
    public void OnSelectOperation()
    {
        Plan.SetData(SetOperationGiveUp);
        Plan.OnStartContent();
    }

    public void OnOperationGiveUp() => Advent.SelectOperationGiveUp(SetOperationGiveUp);

    public void OnFieldInfo(AdventFieldData field) => _ = Hold(async () =>
    {
        if (CheckEntryEnd() || FieldData?.OperationData is not { } operation) return;
        FieldInfo.SetData(operation.Difficulty, field, OnEnter);
        await FieldInfo.OnStartContentAsync();
    });

    public void OnFieldBossInfo(AdventBossData boss) => _ = Hold(async () =>
    {
        if (CheckEntryEnd() || FieldData?.OperationData is not { } operation) return;
        if (FieldBossInfo.SetData(operation.Difficulty, boss, FieldData.IsFirstClear, OnRaidEnter)) await FieldBossInfo.OnStartContentAsync();
    });

    /// <summary>To the troop for a float.</summary>
    public void OnEnter(int fieldId) => _ = Hold(async () =>
    {
        AdventPage.SendVeskEvent(PlatformService.TS_EventProcessType.begin, MetaTableManager.AdventFieldRepository.Get(fieldId)?.StrFieldName ?? "");
        if (await NetworkHandler.Advent.GetDecksAsync(Advent.CurrentAdventLobbyId, null) is not { } decks) return;
        (Advent.FieldUsedDecksResponse, Advent.RaidUsedDecksResponse) = (decks, null);
        await SetUpTroop(AdventDataManager.AttackType.Field, fieldId);
    });

    /// <summary>To the troop for the leader.</summary>
    public void OnRaidEnter(int bossListId) => _ = Hold(async () =>
    {
        if (await NetworkHandler.Advent.GetRaidDecksAsync(Advent.CurrentAdventLobbyId, null) is not { } decks) return;
        (Advent.FieldUsedDecksResponse, Advent.RaidUsedDecksResponse) = (null, decks);
        await SetUpTroop(AdventDataManager.AttackType.Raid, bossListId);
    });

    /// <summary>After a battle: what it has changed on the street, and a word about it.</summary>
    public void StartFieldFx()
    {
        if (CurPageType == PageType.Field && _view != null) _view.StartFx();
    }

    /// <summary>Somebody begins to talk about a win, or has ended. Then a door may open.</summary>
    public void SetTalking(bool isTalking)
    {
        SetWaitEscape(isTalking);
        if (CurPageType != PageType.Field || _view == null) return;
        _view.Bg.ShowNames(!isTalking);
        if (!isTalking) _view.Bg.StartDoorAppearFx();
    }

    private async Task SetUpTroop(AdventDataManager.AttackType attack, int stageId)
    {
        using var picture = PictureHold.Begin();
        if (await NetworkHandler.Helper.GetAllHelperAsync() is not { } helpers || IsGone) return;
        DataManager.Helper.SetAllHelperResponse(helpers);
        (Advent.AttType, Advent.CurrentStageId) = (attack, stageId);
        await DeckSetup.OnStartContentAsync();
    }

    private void SetOperationGiveUp()
    {
        SoundManager.PlayUISound(SoundManager.Efx.AdventOperationStart);
        StartAnimationUI(AnimationType.UIFade, () => _ = Hold(async () =>
        {
            if (await SetAdventState() && _view != null) _view.OpenView();
        }), LocalText.GetString("Advent_Operation_Retire_Title"));
    }

    private void Show(PageType type)
    {
        CurPageType = type;
        if (_view != null) _view.OpenView();
    }
}

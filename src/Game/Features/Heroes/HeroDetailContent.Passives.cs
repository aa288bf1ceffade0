using QvApiModels.Hero;

namespace Game.Features.Heroes;

/// <content>The passive skills of equipment.</content>
public sealed partial class HeroDetailContent
{
    private HeroEquipPassiveContent _heroEquipPassive = null!;

    /// <summary>Opens the popup in which a piece gets another passive skill.</summary>
    public void OnEquipPassivePopup(int index)
    {
        _heroEquipPassive.SetData(this, index);
        _heroEquipPassive.OnStartContent();
    }

    public void OnReqLockEquipPassiveSkill(int index, bool isLocked)
    {
        if (Begin()) NetworkHandler.Hero.LockEquipPassiveSkillAsync(Row.Id, (EquipPosition)index, isLocked, OnResLockEquipPassiveSkill);
    }

    public void OnReqChangeEquipPassiveSkill(int index)
    {
        if (Begin()) NetworkHandler.Hero.ChangeEquipPassiveSkillAsync(Row.Id, (EquipPosition)index, OnResChangeEquipPassiveSkill);
    }

    public void OnReqConfirmEquipPassiveSkill(int index, bool isSelectNew)
    {
        if (Begin()) NetworkHandler.Hero.ConfirmEquipPassiveSkillAsync(Row.Id, (EquipPosition)index, isSelectNew, OnResConfirmEquipPassiveSkill);
    }

    private void OnResLockEquipPassiveSkill(LockEquipPassiveSkillResponse? answer)
    {
        End();
        if (answer == null || answer.SlotId != Row.Id) return;
        SetAt(Owned!.PassiveSkillLockedFlags, answer.EquipPosition, answer.Locked);
        UpdatePieces();
    }

    private void OnResChangeEquipPassiveSkill(ChangeEquipPassiveSkillResponse? answer)
    {
        End();
        if (answer == null || !Receive(answer.SlotId, answer.Consumes, answer.Acquires)) return;
        // The server's clock counts, not this computer's.
        _heroEquipPassive.OnResChange(answer.NewPassiveSkillId, Services.Util.GetCurrentTimeStampMilliseconds() + ((answer.ExpiresAtSeconds - answer.CurrentTime) * 1000));
    }

    private void OnResConfirmEquipPassiveSkill(ConfirmEquipPassiveSkillResponse? answer)
    {
        End();
        if (answer == null || answer.SlotId != Row.Id) return;
        SetAt(Owned!.PassiveSkillIds, answer.EquipPosition, answer.NewPassiveSkillId);
        UpdatePieces();
        _heroEquipPassive.OnResSelect();
    }

    private static void SetAt<T>(T[]? values, EquipPosition position, T value)
    {
        if ((int)position < values?.Length) values[(int)position] = value;
    }

    private void UpdatePieces()
    {
        TakeOver();
        _heroEquipInfo.UpdateView();
        _heroEquipPassive.UpdateView();
        if (_view != null) _view.RefreshData();
    }
}

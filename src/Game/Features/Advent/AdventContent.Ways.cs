using Game.Data;
using Game.Services.Texts;
using QvApiModels.Advent;
using QvEngine;
using QvEngine.Routines;

namespace Game.Features.Advent;

/// <content>Which part of the parade is shown: on the way in, after a battle, and whenever a time is over.</content>
public sealed partial class AdventContent
{
    /// <summary>A state that should be over by now, but is not, is asked for again no sooner.</summary>
    private const float LeastSeconds = 10;

    private const float MostLag = 3;

    private bool _isReloading;
    private bool _isReloadDue;
    private double _reloadedAt = double.MinValue;

    private static AdventDataManager Advent => DataManager.Advent;

    /// <summary>Fetches the parades. False: they could not be had, and the player was told.</summary>
    public static Task<bool> LoadLobbiesAsync() => Advent.GetLobbyAsync(null, null);

    /// <param name="adventLobbyId">The parade to show; 0, or one that is over, for whatever there is.</param>
    public async Task OnStartAdventAsync(int adventLobbyId)
    {
        if (await SetData(adventLobbyId) && !IsGone) await OnStartContentAsync();
    }

    /// <summary>Back from a battle, to its street or to whatever the parade has become meanwhile.</summary>
    public async Task OnStartAdventFieldAsync()
    {
        int id = Advent.CurrentAdventLobbyId;
        if (Advent.GetAdventLobby(id) == null)
        {
            await OnStartAdventAsync(id);
            return;
        }

        Advent.SetCurrentAdventLobbyToId(id);
        if (Advent.GetAdventLobbyCount() > 1) SetSelectData();
        if (!await SetAdventState() || IsGone) return;
        await OnStartContentAsync();
        _ = StartFieldFxWhenSeen();
    }

    public void ResetData()
    {
        SelectListItemDatas.Clear();
        OperationListItemDatas.Clear();
        (PrepareData, FieldData) = (null, null);
        Advent.ResetData();
    }

    /// <summary>Chooses the parade and its part. False: the server did not tell enough.</summary>
    /// <param name="adventLobbyId">0, or one that is over, for whatever there is.</param>
    public async Task<bool> SetData(int adventLobbyId)
    {
        ResetData();
        await WaitForBeginning();
        int count = Advent.GetAdventLobbyCount();
        if (count == 0)
        {
            CurRestBgType = RestBgType.Blue;
            CurPageType = Advent.GetStartAdventLobbies().Count > 0 ? PageType.Wait : PageType.Rest;
            return true;
        }

        if (count > 1) SetSelectData();
        if (Advent.GetAdventLobby(adventLobbyId) != null) Advent.SetCurrentAdventLobbyToId(adventLobbyId);
        else if (count == 1) Advent.SetCurrentAdventLobbyToIndex(0);
        else
        {
            CurPageType = PageType.Select;
            return true;
        }

        return await SetAdventState();
    }

    /// <summary>Chooses the part that the current parade is in.</summary>
    public async Task<bool> SetAdventState()
    {
        if (Advent.CurrentAdventLobby is not { } lobby) return true;
        switch (lobby.AdventState)
        {
            case AdventState.Reward:
                Advent.RemoveSaveData(lobby.Id);
                if (await NetworkHandler.Advent.GetEndRankAsync(lobby.Id, SetRewardLobbyData) is null) return false;
                CurPageType = PageType.Reward;
                break;
            case AdventState.Season when lobby.SelectOperationId > 0:
                if (await NetworkHandler.Advent.GetFieldAsync(lobby.Id, OnResField) is null) return false;
                CurPageType = PageType.Field;
                break;
            case AdventState.Season:
                Advent.ResetFieldFx();
                SetLobbyData();
                SetOperationData();
                CurPageType = PageType.Lobby;
                break;
            case AdventState.Prepare:
                SetPrepareData();
                CurPageType = PageType.Prepare;
                break;
        }

        DataManager.Badge.SetData(BadgeDataManager.Category.Advent);
        return true;
    }

    public void OnSelectAdvent(int adventLobbyId) => _ = Hold(async () =>
    {
        // Of one that came while the player was at another, no more is known than its announcement.
        if (!await LoadLobbiesAsync() || IsGone) return;
        if (await SetData(adventLobbyId) && _view != null) _view.OpenView();
    });

    /// <summary>No new battle begins in the last minutes. Whoever tries is told so.</summary>
    public static bool CheckEntryEnd()
    {
        if (Advent.GetUserEndTime() > TimeSpan.Zero) return false;
        ToastManager.ShowSystemMsg(LocalText.GetString("Advent_Battle_30Minutes_Toast"));
        return true;
    }

    /// <summary>A time is over, so something else begins. One that is over while this runs is looked after when it is done.</summary>
    public void UpdateViewData()
    {
        if (_isReloading) _isReloadDue = true;
        else _ = ReloadAsync();
    }

    /// <summary>The server's clock is ahead by as long as its answer took: what has begun there begins here a moment later.</summary>
    private async Task WaitForBeginning()
    {
        if (Advent.GetStartAdventLobbies().Count == 0 || Advent.GetStartTime().TotalSeconds > MostLag) return;
        await Wait.Until(() => IsGone || Advent.GetStartTime() <= TimeSpan.Zero);
        Advent.SetAdventLobbyInProgress();
    }

    /// <summary>The curtain between the scenes rises when the page is there, so this must not hold it up.</summary>
    private async Task StartFieldFxWhenSeen()
    {
        await Wait.Until(() => IsGone || !SceneController.IsBusy);
        if (!IsGone) StartFieldFx();
    }

    private async Task ReloadAsync()
    {
        _isReloading = true;
        try
        {
            do
            {
                _isReloadDue = false;
                double rest = _reloadedAt + LeastSeconds - Time.UnscaledNow;
                if (rest > 0) await Wait.RealSeconds((float)rest);
                await Wait.Until(() => IsGone || !_isHeld);
                // A page that lies below another one asks again when it is seen.
                if (IsGone || _view == null || !_view.GameObject.ActiveInHierarchy) break;
                _reloadedAt = Time.UnscaledNow;
                await Hold(ShowWhatIsNow);
            }
            while (_isReloadDue && !IsGone);
        }
        finally
        {
            _isReloading = false;
        }
    }

    private async Task ShowWhatIsNow()
    {
        PopupManager.CloseAll();
        var covered = new TaskCompletionSource();
        StartAnimationUI(AnimationType.UIFadeIn, () => covered.TrySetResult());
        await covered.Task;
        bool isKnown = await LoadLobbiesAsync();
        if (IsGone || _view == null) return;
        if (isKnown)
        {
            // Whoever is choosing goes on choosing.
            bool isReady = await SetData(CurPageType == PageType.Select ? 0 : Advent.CurrentAdventLobbyId);
            if (IsGone || _view == null) return;
            if (isReady) _view.OpenView();
            else
            {
                _view.Close();
                return;
            }
        }

        StartAnimationUI(AnimationType.UIFadeOut);
    }
}

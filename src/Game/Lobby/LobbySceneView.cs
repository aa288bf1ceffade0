using System.Globalization;
using Game.Data;
using Game.Shell;
using Game.Ui;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Lobby;

/// <summary>The town's picture, and above it who the player is and what they own.</summary>
public sealed class LobbySceneView : SceneViewBase
{
    [Bind] private Text _txtName;
    [Bind] private Text _txtLevel;
    [Bind] private Text _txtHeroes;
    [Bind] private Text _txtEnergy;
    [Bind] private Text _txtGold;
    [Bind] private Text _txtDia;

    public void UpdateView()
    {
        var (user, purse) = (DataManager.User.User!, DataManager.Inventory);
        _txtName.Value = user.Nickname ?? "";
        _txtLevel.Value = UIUtils.ToLevelString(user.Level);
        _txtHeroes.Value = Count(DataManager.Hero.GetHeroInventoryUnits().Count);
        _txtEnergy.Value = DataManager.Ap.GetApItem(ApDataManager.DefaultApId) is { } energy ? $"{Count(energy.ApCount)}/{Count(energy.MaxApCount)}" : "";
        _txtGold.Value = UIUtils.ToMonetary(purse.Gold);
        _txtDia.Value = UIUtils.ToMonetary(purse.Dia);

        static string Count(int count) => count.ToString(CultureInfo.InvariantCulture);
    }
}

namespace Game.Ui.Pages;

/// <summary>A page that says which one it is.</summary>
public interface IPage
{
    PageId GetId();
}

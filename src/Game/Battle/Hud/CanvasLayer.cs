namespace Game.Battle.Hud;

/// <summary>The canvases of a battle by their names in the layout, from the back to the front. The value is the canvas's order.</summary>
public enum CanvasLayer
{
    FieldBackGround = 0,
    FieldBackGroundFx = 100,
    FieldUnitBack = 200,
    FieldUnit = 300,
    FieldUnitStatus = 400,
    FieldUnitAiming = 500,
    Puzzle = 600,
    Helper = 700,
    CardUnitBack = 800,
    CardUnit = 900,
    CardUnitStatus = 1000,
    CardUnitFront = 1100,
    Fx = 1200,
    UIValue = 1300,
    Counter = 1400,
    HUD = 1500,
    UpperCover = 1600,
    StageEffect = 1700,
    TieBreaker = 1800,
    Tooltip = 1900,
}

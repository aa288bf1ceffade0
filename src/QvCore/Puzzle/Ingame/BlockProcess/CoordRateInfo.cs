namespace QvCore.Puzzle.Ingame.BlockProcess;

/// <summary>A neighbouring cell, as an offset, and how much a web or swamp is drawn to it.</summary>
internal readonly record struct CoordRateInfo(float Rate, QVCoordinate Coord);

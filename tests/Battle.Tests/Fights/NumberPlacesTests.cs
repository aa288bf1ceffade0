using System.Numerics;
using Game.Battle.Effects;

namespace Battle.Tests.Fights;

public sealed class NumberPlacesTests
{
    [Fact]
    public void Numbers_of_one_moment_lie_apart_on_a_boss_and_on_neighbours_and_begin_in_the_middle_again()
    {
        var places = new NumberPlaces();
        Vector2 boss = new(0, 400), beside = new(110, 250), atTheEdge = new(-300, 250);
        Vector2 first = places.Take(boss, isLarge: true, now: 0);

        List<Vector2> taken = [first];
        for (int i = 0; i < 9; i++) taken.Add(places.Take(boss, isLarge: true, now: 0.1));
        for (int i = 0; i < 2; i++) taken.AddRange([places.Take(beside, isLarge: false, now: 0.2), places.Take(atTheEdge, isLarge: false, now: 0.2)]);

        for (int i = 0; i < taken.Count; i++)
            Assert.DoesNotContain(taken.Skip(i + 1), other => Vector2.Abs(other - taken[i]) is var apart && apart.X < NumberPlaces.Room.X && apart.Y < NumberPlaces.Room.Y);
        Assert.All(taken, place => Assert.InRange(place.X, -310, 310));
        Assert.Equal(first, places.Take(boss, isLarge: true, now: 5));
    }
}
